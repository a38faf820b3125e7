/*
 * Tells the driver that his charge has stopped for want of balance and offers ways to go on. The
 * texts are there in any case, but both buttons depend on the balance being enabled in the
 * settings. Topping up takes the place, the location and the current payment along to the next
 * screen, and changing the method leads to the cards of the session.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import type { SessionPayment } from '@/charging/pay-for-session/usePaymentForSession';
import { decidedBy } from '@/core/api/decidedBy';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import { Button, Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { usePayment } from '@/payments/payment-choice/usePayment';
import type { Identifier } from '@/platform/backend-client';
import { DecidedButton } from '@/shared/DecidedButton';

interface ChargingStoppedViewProps {
  /**
   * Handed on to the top-up screen as it is, undefined included.
   */
  locationId?: Identifier;
  /** Where the charge has stopped. */
  place: SessionPayment['place'];
}

/** The balance was used up before the car was full. */
export const ChargingStoppedView = ({ locationId, place }: ChargingStoppedViewProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { features } = useSettings();
  // The id goes along to the top-up screen; areCardsTaken decides whether the second button is
  // there.
  const { paymentId, areCardsTaken } = usePayment({ type: 'charge' });

  // While features or payments is undefined, the optional chain gives undefined and only the two
  // texts are drawn. A place without an evse still leads on, with an undefined evseId.
  return (
    <View style={styles.column}>
      <Typography type="h1" bold style={styles.text}>
        {t('session:summary.charging-stopped')}
      </Typography>
      <Typography style={styles.text}>{t('session:summary.balance_exceeded')}</Typography>
      {features?.payments?.isBalanceEnabled && (
        <>
          <DecidedButton
            // Once he has topped up he goes on there.
            decision={decidedBy({ place })}
            onPress={({ place: { evse } }) =>
              navigate(ScreenName.TopUpBalance, { locationId, evseId: evse?.id, paymentId })
            }
          >
            {t('pay-for-session:top-up-balance')}
          </DecidedButton>
          {areCardsTaken && (
            <Button type="secondary" onPress={() => navigate(ScreenName.PaymentSessionCards)}>
              {t('session:summary.change-payment-method')}
            </Button>
          )}
        </>
      )}
    </View>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ column: { gap: theme.spacingS }, text: { textAlign: 'center' } }),
);
