/*
 * Switches the automatic purchase of a package on and off. Turning the toggle on only shows the
 * packages; choosing one opens a sheet with its terms, and agreeing there starts the purchase
 * through automate. Turning it off sends a request if a package is active. What is active comes
 * from the offer's status, while the screen itself remembers only that the driver is choosing.
 * Whether the purchase happens at once or later is worked out by isDue, for the description, for
 * the sheet and once more on agreeing.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { TopUpCacheKeys, useDisableAutoTopUpMutation } from '@/backend/wallet';
import { isSignedOutBy } from '@/core/api';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Toggle, useToast } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { TopUpPackageSchema } from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { isTopUpDue } from './isTopUpDue';
import { PackageSelection } from './PackageSelection';
import { TopUpAlerts } from './TopUpAlerts';
import { TopUpModalConfirmation } from './TopUpModalConfirmation';
import { TopUpSCAModal } from './TopUpSCAModal';
import { useChosenPackage } from './useChosenPackage';
import { useTopUpOffer, type TopUpOffer } from './useTopUpOffer';
import { useTopUpPurchase } from './useTopUpPurchase';

/** Lets a low balance buy a package by itself. */
export const AutoTopUpScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { goBack } = useAppNavigation();
  const { showErrorToast } = useToast();
  const offer = useTopUpOffer();
  const { status, packages, payment } = offer;
  const { hasPaymentMethod } = usePaymentMethods();
  const question = useChosenPackage(offer, (now) =>
    isDue(now)
      ? 'top-up-package:confirm_auto_top_up_right_away_purchase_description'
      : 'top-up-package:confirm_auto_top_up_delayed_purchase_description',
  );
  const { automate, isBuying } = useTopUpPurchase({ onAnswered: question.close, onDone: goBack });
  // The fixed key shares the state of this request between all components that use it, so a screen
  // opened anew still sees one that is running.
  const [disable, { isLoading: isDisabling }] = useDisableAutoTopUpMutation({
    fixedCacheKey: TopUpCacheKeys.DisableAutoTopUp,
  });
  // Covers the time between turning the toggle on and having a package, when the status knows
  // nothing of it yet.
  const [isChoosing, setIsChoosing] = useState(false);

  // During the request the package counts as gone, so the toggle is off at once. If the request
  // fails, the status shows it again and the toggle returns to on.
  const current = isDisabling ? undefined : status?.autoTopUpPackage;
  // It may have been switched on elsewhere since. Once he switches it off, it mustn't be asked for again.
  const isSettled = !!current && question.asked?.chosen.id === current.id;
  // Hides the sheet in this same render; the effect below then closes the question itself. With
  // package 5 asked about and package 5 already active, nothing is left to confirm.
  const asked = isSettled ? undefined : question.asked;
  // As an effect event it calls the latest close without being a dependency, so the effect runs
  // only when isSettled changes.
  const forget = useEffectEvent(question.close);
  useEffect(() => {
    if (isSettled) forget();
  }, [isSettled]);
  const isOn = isChoosing || !!current;
  // A method must exist and the offer must name the one that pays. Otherwise the alerts take the
  // place of the toggle.
  const isPayable = hasPaymentMethod && !!payment?.name;

  // From off, isChoosing becomes true and no request is sent. From on it becomes false, and only
  // an active package needs the backend. Signing out is left without a toast of its own.
  const toggle = async () => {
    setIsChoosing(!isOn);
    if (!current) return;
    const { error } = await disable();
    if (error && !isSignedOutBy(error)) showErrorToast(t('generic-errors:message'));
  };
  // The package that is active already can't be chosen again, while another one can replace it
  // without switching off first.
  const choose = (wanted: TopUpPackageSchema) => {
    if (offer.checkIsVerified() && wanted.id !== current?.id) void question.choose(wanted);
  };

  // Everything is taken from the offer handed over on agreeing, not from this render: package,
  // method and whether it is due belong to the same moment.
  const confirm = () =>
    question.agree((now, isMeant) => {
      // Switched on elsewhere, it has bought what was due: a press here would buy it once more.
      if (now.status?.autoTopUpPackage?.id === now.chosen.id) return;
      automate(now.chosen, now.payment.id, isDue(now), isMeant);
    });

  return (
    <>
      <ScreenContainerScrollView
        showLoading={offer.isLoading}
        skeletonLoaderType={ScreenName.AutoTopUp}
        errorComponent={offer.errorComponent}
        testID="Container"
        style={styles.content}
      >
        {isPayable && !offer.hasMissingInvoiceDetails ? (
          <>
            <Toggle
              label={t('top-up-package:enable_auto_top_up_toggle_title')}
              checked={isOn}
              // Whoever closes the sheet before the answer would switch off what isn't on yet.
              disabled={isDisabling || isBuying}
              onPress={() => void toggle()}
              testID="Toggle"
            />
            {isOn && (
              <PackageSelection
                packages={packages}
                packagesType="AutoTopUp"
                selectedId={(asked?.chosen ?? current)?.id}
                onPackageSelection={choose}
                testID="Packages"
              />
            )}
          </>
        ) : (
          <TopUpAlerts
            isMethodMissing={!isPayable}
            isInvoiceDetailsMissing={offer.hasMissingInvoiceDetails}
          />
        )}
      </ScreenContainerScrollView>
      {asked && (
        <TopUpModalConfirmation
          title={t('top-up-package:confirm_auto_top_up_purchase_title')}
          terms={asked.terms}
          confirmText={t('top-up-package:confirm_auto_top_up_button')}
          isLoading={isBuying}
          isReading={question.isReading}
          isInDoubt={isDue(asked) && question.isInDoubt}
          onConfirm={() => void confirm()}
          onClose={question.close}
        />
      )}
      <TopUpSCAModal isBusy={!!asked || isBuying} />
    </>
  );
};

/** Whether it buys at once, and not only later. */
const isDue = ({ balance, status }: TopUpOffer) => isTopUpDue(balance, status);

const useStyles = themedStyles((theme) => StyleSheet.create({ content: { gap: theme.spacingS } }));
