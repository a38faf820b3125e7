/*
 * Offers packages for the prepaid balance and takes a purchase from choice to payment. A pressed
 * package, or one named by a link, goes through `choose` to the question, whose sheet shows the
 * terms; agreeing hands package and payment method to `buy`. When the purchase is done, the driver
 * returns to where he came from. Without a payment method or invoice details, notices take the
 * place of the packages. The bank's question has its own modal, which is told while a sheet is
 * open or a purchase runs.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { isSameId } from '@/backend/isSameId';
import type { AppParamList, AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';
import { themedStyles } from '@/design_system/theme';
import type { TopUpPackageSchema } from '@/platform/backend-client';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { PackageSelection } from './PackageSelection';
import { TopUpAlerts } from './TopUpAlerts';
import { TopUpModalConfirmation } from './TopUpModalConfirmation';
import { TopUpSCAModal } from './TopUpSCAModal';
import { useChosenPackage } from './useChosenPackage';
import { useTopUpOffer } from './useTopUpOffer';
import { useTopUpPurchase } from './useTopUpPurchase';

type TopUpParams = AppParamList['TopUpBalance'];

/** Sells what the prepaid balance lacks, also in the middle of a charge. */
export const TopUpBalanceScreen = ({ route: { key, params } }: AppScreenProps<'TopUpBalance'>) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const offer = useTopUpOffer(params?.paymentId);
  const { packages, payment } = offer;
  // The text depends on whether the payment method is the default one. It is given as a function
  // of the offer because the terms are worked out again from a freshly read offer when he agrees.
  const question = useChosenPackage(offer, (now) =>
    now.payment?.default
      ? 'top-up-package:confirm_purchase_default_description'
      : 'top-up-package:confirm_purchase_description',
  );
  const { asked, close } = question;
  const { buy, isBuying } = useTopUpPurchase({ onAnswered: close, onDone: useGoOn(params) });
  const canBuy = !!payment && !offer.hasMissingInvoiceDetails;

  const choose = (offered: TopUpPackageSchema) => {
    // A package with a price of zero opens no sheet, also when the price is a text: '0.00' becomes
    // 0.
    if (offer.checkIsVerified() && Number(offered.price)) void question.choose(offered);
  };
  // Gets no packages until the offer is ready and he can buy, so a package named by a link waits,
  // for example, until a payment method has been added.
  usePreselection(params, offer.isReady && canBuy ? packages : undefined, choose);

  return (
    <>
      <ScreenContainerScrollView
        showLoading={offer.isLoading}
        skeletonLoaderType={ScreenName.TopUpBalance}
        errorComponent={offer.errorComponent}
        testID="Container"
        style={styles.content}
      >
        {canBuy ? (
          <PackageSelection
            packages={packages}
            packagesType="TopUp"
            onPackageSelection={choose}
            testID="TopUpPackages"
          />
        ) : (
          <TopUpAlerts
            isMethodMissing={!payment}
            screenKey={key}
            isInvoiceDetailsMissing={offer.hasMissingInvoiceDetails}
          />
        )}
      </ScreenContainerScrollView>
      {asked && canBuy && (
        <TopUpModalConfirmation
          title={t('top-up-package:confirm_purchase_title')}
          terms={asked.terms}
          confirmText={t('top-up-package:confirm_button')}
          isLoading={isBuying}
          isReading={question.isReading}
          isInDoubt={question.isInDoubt}
          onConfirm={() =>
            void question.agree((now, isMeant) => buy(now.chosen, now.payment.id, isMeant))
          }
          onClose={close}
        />
      )}
      <TopUpSCAModal isBusy={!!asked || isBuying} />
    </>
  );
};

/** Back to where the balance was missing: to the charger whose charge it has ended, or one screen. */
function useGoOn({ locationId, evseId }: TopUpParams = {}) {
  const { getState, goBack, reset } = useAppNavigation();
  const { navigateToStartChargingSession } = useNavigate();

  return () => {
    // Without both ids there is no charger to return to; this also covers a screen opened without
    // params.
    if (!locationId || !evseId) return goBack();
    const { routeNames } = getState();
    navigateToStartChargingSession(locationId, evseId);
    // `routeNames` lists the screens that this navigator knows, not those that are open. Where the
    // charging history is among them, it becomes the only route, so this screen doesn't stay
    // behind in the stack.
    if (routeNames.includes(ScreenName.ChargingHistory)) {
      reset({ index: 0, routes: [{ name: ScreenName.ChargingHistory }] });
    }
  };
}

/** A link can name a package: its sheet opens as soon as the packages are there, and only once. */
function usePreselection(
  params: TopUpParams,
  packages: TopUpPackageSchema[] | undefined,
  choose: (wanted: TopUpPackageSchema) => void,
) {
  // Holds the params that have been dealt with, compared by identity: a new link brings a new
  // object and can open a sheet again. Without params, undefined equals the initial value and
  // nothing happens.
  const opened = useRef<TopUpParams>(undefined);
  const open = useEffectEvent(() => {
    if (opened.current === params) return;
    // Noted before the search, so a package that isn't found is not looked for again when the list
    // is read anew.
    opened.current = params;
    const wanted = packages?.find(({ id }) => isSameId(id, params?.packageId));
    if (wanted) choose(wanted);
  });
  // The effect depends on this flag and not on the list, so a fresh array alone doesn't run it.
  // `open` still sees the latest packages and `choose`, being an effect event.
  const isReady = !!packages;
  useEffect(() => {
    if (isReady) open();
  }, [isReady, params]);
}

const useStyles = themedStyles((theme) => StyleSheet.create({ content: { gap: theme.spacingS } }));
