import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useDisableAutoTopUpMutation } from '@/backend/wallet';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Toggle, useToast } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import type { TopUpPackageSchema } from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { PackageSelection } from './PackageSelection';
import { TopUpAlerts } from './TopUpAlerts';
import { TopUpModalConfirmation } from './TopUpModalConfirmation';
import { TopUpSCAModal } from './TopUpSCAModal';
import { useTopUpOffer } from './useTopUpOffer';
import { useTopUpPurchase } from './useTopUpPurchase';
import { useUserBalance } from './useUserBalance';

/** Lets a low balance buy a package by itself. */
export const AutoTopUpScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { goBack } = useAppNavigation();
  const { showErrorToast } = useToast();
  const { status, packages, checkIsVerified, ...offer } = useTopUpOffer();
  const { hasPaymentMethod, defaultPayment } = usePaymentMethods();
  const balance = useUserBalance();
  const { buy, register, isBuying } = useTopUpPurchase();
  const [disable, { isLoading: isDisabling }] = useDisableAutoTopUpMutation();
  const [isChoosing, setIsChoosing] = useState(false);
  const [chosen, setChosen] = useState<TopUpPackageSchema>();

  const current = status?.autoTopUpPackage;
  const isOn = isChoosing || !!current;
  const isPayable = hasPaymentMethod && !!defaultPayment?.name;

  const toggle = async () => {
    setIsChoosing(!isOn);
    if (!current) return;
    const { error } = await disable();
    if (error) showErrorToast(t('generic-errors:message'));
  };
  const choose = (wanted: TopUpPackageSchema) => {
    if (checkIsVerified() && wanted.id !== current?.id) setChosen(wanted);
  };

  const threshold = Number(status?.autoTopUpThreshHold ?? 0);
  const isDue = !!threshold && !!balance && Number(balance.amount) <= threshold;
  const close = () => setChosen(undefined);
  const confirm = (wanted: TopUpPackageSchema, paymentMethodId: number) => {
    const steps = { onAnswered: close, onDone: goBack };
    if (isDue) void buy(wanted, { paymentMethodId, enableAutoTopUp: true }, steps);
    else void register(wanted.id, steps);
  };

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
              disabled={isDisabling}
              onPress={() => void toggle()}
              testID="Toggle"
            />
            {isOn && (
              <PackageSelection
                packages={packages}
                packagesType="AutoTopUp"
                selectedId={(chosen ?? current)?.id}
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
      {chosen && defaultPayment && (
        <TopUpModalConfirmation
          chosen={chosen}
          payment={defaultPayment}
          threshold={threshold}
          title={t('top-up-package:confirm_auto_top_up_purchase_title')}
          description={
            isDue
              ? 'top-up-package:confirm_auto_top_up_right_away_purchase_description'
              : 'top-up-package:confirm_auto_top_up_delayed_purchase_description'
          }
          confirmText={t('top-up-package:confirm_auto_top_up_button')}
          isLoading={isBuying}
          onConfirm={() => confirm(chosen, defaultPayment.id)}
          onClose={close}
        />
      )}
      <TopUpSCAModal />
    </>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ content: { gap: theme.spacingS } }));
