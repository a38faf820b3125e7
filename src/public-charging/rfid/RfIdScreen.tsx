/*
 * Lists the driver's tags of one kind and lets him remove them and, for cards, add new ones. The
 * kind comes from the route and decides the query, the title, the empty text and what stands below
 * the list. A bin press sends an id up to `useRemoval`, which holds the choice and the state of
 * the request. Its `dialog` feeds the modal and also the alert in the list's header, which takes
 * over a failure once the modal is closed.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useDeleteRfIdTagMutation, useGetRfIdTagsQuery } from '@/backend/rfid/RfIdEndpoints';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useScreenTitle } from '@/core/navigation/useScreenTitle';
import { ScreenName } from '@/core/ScreenName';
import { useGetAutoChargeSettingsQuery } from '@/core/settings/SettingsEndpoints';
import { selectUserLanguage } from '@/core/settings/settingsSlice';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import { Alert, Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { IdTagTypeEnum, type RfidCardSchema } from '@/platform/backend-client';
import { CardList } from '@/shared/CardList';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';
import { useStableCallback } from '@/shared/useStableCallback';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import { DeleteRfIdModal } from './DeleteRfIdModal';
import { RfIdItem } from './RfIdItem';
import { useCanCreateRfId } from './useCanCreateRfId';

/**
 * Without a parameter the screen shows cards. A new key makes React mount a fresh container, which
 * drops the chosen tag and the failure of its removal.
 */
export const RfIdScreen = ({ route }: AppScreenProps<'RfId'>) => {
  const tagType = route.params?.tagType ?? IdTagTypeEnum.Rfid;
  // The menu has a row for each kind: what happened in the one list is no news in the other.
  return <RfIdContainer key={tagType} tagType={tagType} />;
};

/** The driver's RFID cards, or the cars that chargers recognise. */
const RfIdContainer = ({ tagType }: { tagType: IdTagTypeEnum }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const isForCards = tagType === IdTagTypeEnum.Rfid;
  useScreenTitle(isForCards ? t('menu:items.rfidCards') : t('menu:items.autocharge'));
  // `currentData` is undefined until the tags of this kind have come, and stays filled during a
  // refetch. So the loading state covers the first load only, and a refresh leaves the list in
  // place.
  const { currentData: tags, isFetching, refetch } = useGetRfIdTagsQuery(tagType, useIfSignedIn());
  // Text and switch in one: when set, it is shown above the list and disables both ways to add a
  // card.
  const reason = useCanCreateRfId();
  const { choose, forgetFailure, dialog } = useRemoval(tagType, tags);
  const noTags = isForCards ? t('rfids:no-cards') : t('rfids:mac_address.no-vehicle-ids');
  const error = t('rfids:titles.error');

  return (
    <>
      <ScreenContainerView
        showLoading={!tags && isFetching}
        errorComponent={{ show: !tags, onErrorRetry: () => void refetch() }}
        refresh={() => void refetch()}
        onBlur={forgetFailure}
      >
        <CardList
          data={tags}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={
            <>
              {reason && (
                <Alert type="danger" title={error} message={reason} style={styles.alert} />
              )}
              {!tags?.length && <Alert title={noTags} style={styles.alert} />}
              {dialog.failure && !dialog.isVisible && (
                <Alert type="danger" title={error} message={dialog.failure} style={styles.alert} />
              )}
            </>
          }
          renderItem={({ item }) => <RfIdItem rfId={item} onSelectToDelete={choose} />}
          ListFooterComponent={isForCards ? null : AutochargeDescription}
          ListFooterComponentStyle={styles.footer}
          contentContainerStyle={styles.list}
        />
        {isForCards && <WaysToAdd isDisabled={!!reason} />}
      </ScreenContainerView>
      <DeleteRfIdModal {...dialog} />
    </>
  );
};

/** Removes a tag after the driver has confirmed it. */
function useRemoval(type: IdTagTypeEnum, tags?: RfidCardSchema[]) {
  // An id rather than the tag itself, so that it can be looked up in whatever list is current.
  const [chosen, setChosen] = useState<number>();
  // One mutation serves the whole list, so `error` and `isLoading` belong to the latest removal,
  // whichever tag it was for.
  const [remove, { isLoading, error, reset }] = useDeleteRfIdTagMutation();
  const tellIfLeft = useTellIfLeft();

  // The trigger resolves with an `error` field instead of throwing, hence no try. After a failure
  // the choice stays, and the dialog with it. After a success it is cleared only if it is still
  // the same: if 5 is removed while 8 has been chosen, `current` is 8 and 8 stays.
  const confirm = async (id: number) => {
    const removed = await remove({ id, type });
    if (removed.error) tellIfLeft(removed.error);
    // He may have chosen another one meanwhile.
    else setChosen((current) => (current === id ? undefined : current));
  };
  return {
    choose: useStableCallback((id: number) => {
      // Without this, the failure of an earlier removal would show in the dialog of the newly
      // chosen tag.
      reset();
      setChosen(id);
    }),
    forgetFailure: reset,
    dialog: {
      // It may have been removed elsewhere since.
      isVisible: !!tags?.some(({ id }) => id === chosen),
      isLoading,
      failure: getFailureMessage(error),
      // Leaves the failure alone, so that the list's header can show it until `reset` runs.
      onClose: () => setChosen(undefined),
      // Compared with undefined rather than tested for truth, so an id of 0 would count as chosen
      // too.
      onDeleteConfirm: () => void (chosen !== undefined && confirm(chosen)),
    },
  };
}

/**
 * With both ways open, scanning is the primary button and the number comes second, after an "or".
 * With the scanner disabled, the number's button stands alone and becomes the primary one.
 */
const WaysToAdd = ({ isDisabled }: { isDisabled: boolean }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  // The defaults differ when the settings say nothing: scanning is on unless it is disabled,
  // adding by number is off unless it is enabled.
  const { rfids, qrScanner } = useSettings().features ?? {};
  const canScan = !qrScanner?.isQRScannerDisabled;
  return (
    <View style={styles.ways}>
      {canScan && (
        <Button disabled={isDisabled} onPress={() => navigate(ScreenName.RfIdSetupInstructions)}>
          {t('rfids:add-button')}
        </Button>
      )}
      {rfids?.isAddByNumberEnabled && (
        <>
          {canScan && <Typography style={styles.or}>{t('rfids:or')}</Typography>}
          <Button
            type={canScan ? 'secondary' : 'primary'}
            disabled={isDisabled}
            onPress={() => navigate(ScreenName.RfIdManualCreate)}
          >
            {t('rfids:enter-id-tag-manually')}
          </Button>
        </>
      )}
    </View>
  );
};

const AutochargeDescription = () => {
  const { t } = useTranslation();
  const { currentData: settings, isLoading } = useGetAutoChargeSettingsQuery();
  const language = useAppSelector(selectUserLanguage);
  // Holds back the hint during the first load, or it could flash up and then be replaced.
  // Afterwards it stands in when the settings failed to load, or when the text in the user's
  // language is missing or empty.
  if (isLoading) return null;
  return (
    <Typography>{settings?.description?.[language] || t('rfids:mac_address.hint')}</Typography>
  );
};

/**
 * `list` grows to fill the height, so that the automatic margin of `footer` can push it to the
 * bottom when there are few tags.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    alert: { marginBottom: theme.spacingXS },
    ways: { gap: theme.spacingXS, paddingTop: theme.spacingXS },
    or: { textAlign: 'center' },
    list: { flexGrow: 1 },
    footer: { marginTop: 'auto', paddingTop: theme.spacingXS },
  }),
);
