import { StackActions, useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { getEvseById } from '@/backend/map';
import { LocationTitle } from '@/charging/location/LocationTitle';
import { useLocationDetails } from '@/charging/rules';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button, Loader, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { EVSESchema } from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { ScanRfId } from './ScanRfId';
import { useCardReading } from './useCardReading';

/** A charger reads the card that the driver holds to it. */
export const ReadRfIdTagScreen = ({ route }: AppScreenProps<'ReadRfIdTag'>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { locationId, evseId } = route.params;
  const { locationDetails, isLoadingLocationDetails, fetchLocation } =
    useLocationDetails(locationId);
  // Each visit is a new attempt.
  const isFocused = useIsFocused();
  const evse = getEvseById(evseId, locationDetails?.zones);

  return (
    <ScreenContainerScrollView
      showLoading={!evse && isLoadingLocationDetails}
      errorComponent={{
        show: !evse,
        message: t('session:start.unknown-id.description'),
        onErrorRetry: () => void fetchLocation(),
      }}
      style={styles.page}
    >
      {locationDetails && <LocationTitle location={locationDetails} style={{ marginBottom: 0 }} />}
      {evse && !isOperatorsOwn(evse) && <NoCardsHere />}
      {evse && isOperatorsOwn(evse) && isFocused && <CardReader evse={evse} />}
    </ScreenContainerScrollView>
  );
};

/** A record that doesn't say so is another operator's. */
const isOperatorsOwn = ({ operatedBy, roamingEvseId }: EVSESchema) =>
  operatedBy === null && roamingEvseId === null;

const NoCardsHere = () => {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  return (
    <>
      <Alert
        type="danger"
        title={t('rfids:titles.error')}
        message={t('rfids:can-not-add-on-roaming')}
      />
      <Button type="secondary" onPress={goBack}>
        {t('rfids:cancel-button')}
      </Button>
    </>
  );
};

const CardReader = ({ evse: { identifier } }: { evse: EVSESchema }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { dispatch } = useAppNavigation();
  const { phase, failure, secondsLeft, askAgain, leave } = useCardReading(
    String(identifier),
    (id) =>
      dispatch(
        StackActions.replace(ScreenName.CompleteRfIdTagSetup, {
          id: id === null ? id : String(id),
        }),
      ),
  );

  return (
    <>
      {phase === 'asking' && <Loader size="L" style={styles.wait} />}
      {phase === 'reading' && (
        <>
          <Typography style={styles.text}>{t('rfids:read-instructions')}</Typography>
          <ScanRfId type="info" noBorder />
          <Typography bold style={[styles.text, styles.time]}>
            {t('rfids:read-time-left', { timer: secondsLeft })}
          </Typography>
        </>
      )}
      {phase === 'over' && (
        <>
          {failure ? (
            <Alert type="warning" title={failure} />
          ) : (
            <Typography style={styles.text}>{t('rfids:timed-out')}</Typography>
          )}
          <ScanRfId type="warning" />
        </>
      )}
      {/* At the end of the screen, "Cancel" stays in its place whatever comes. */}
      <View style={styles.buttons}>
        {phase === 'over' && <Button onPress={askAgain}>{t('rfids:try-again-button')}</Button>}
        <Button type="secondary" onPress={() => void leave()}>
          {t('rfids:cancel-button')}
        </Button>
      </View>
    </>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { gap: theme.spacingS },
    wait: { alignSelf: 'center', marginVertical: theme.spacingL },
    text: { textAlign: 'center' },
    time: { color: theme.colorInfo },
    buttons: { gap: theme.spacingS, marginTop: 'auto' },
  }),
);
