/*
 * Lets the driver see the cards, pick the default one, remove one and add another.
 * `usePaymentMethods` supplies the list, while `useRemovePaymentMethod` holds the state of a
 * removal that the list and the modal share: a delete press asks, the modal confirms or cancels,
 * and a failure comes back as an alert in the list. A change of the default goes straight to the
 * backend and ends in a toast.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { NextStepPostSignUpButton } from '@/auth/post-sign-up/NextStepPostSignUpButton';
import {
  formatPaymentMethodTitle,
  isSelectedPaymentMethodCard,
  useSetDefaultPaymentMethodMutation,
} from '@/backend/payments';
import { Alert, useToast } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { AddPaymentMethodSection } from './AddPaymentMethodSection';
import { DeletePaymentMethodModal } from './DeletePaymentMethodModal';
import { OtherPaymentMethods } from './OtherPaymentMethods';
import { PaymentMethodsContainerTestID as TestID } from './PaymentMethodsContainerTestID';
import { PaymentMethodsList } from './PaymentMethodsList';
import { usePaymentMethods } from './usePaymentMethods';
import { useRemovePaymentMethod } from './useRemovePaymentMethod';

export const PaymentMethodsScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { showSuccessToast, showErrorToast } = useToast();
  const { paymentMethods, isLoading, isError, refetch } = usePaymentMethods();
  const [setDefault] = useSetDefaultPaymentMethodMutation();
  // Gets the full list, not only the cards, and looks up in it the method that is to be removed.
  const removal = useRemovePaymentMethod(paymentMethods);
  const cards = paymentMethods?.filter(({ type }) => isSelectedPaymentMethodCard(type));

  // Makes a card the default. An alert left from a failed removal goes first, so that it doesn't
  // stand beside the outcome of this newer action.
  const chooseDefault = async (id: number) => {
    removal.dismissError();
    try {
      // The mutation's own promise resolves even on failure; `unwrap` turns that into a throw,
      // without which the `catch` would never run.
      await setDefault(id).unwrap();
    } catch (failure) {
      showErrorToast(getFailureMessage(failure) ?? '', {
        props: { testID: TestID.DEFAULT_METHOD_SETTING_ERROR_TOAST },
      });
      // Without this return, the success toast would follow the error toast.
      return;
    }
    showSuccessToast(t('payment_methods:default_method_selected'), {
      props: { testID: TestID.UPDATED_METHOD_TOAST },
    });
  };

  // The alert about missing cards looks at `cards`, but the button for the next sign-up step at
  // all methods: a driver with just a corporate method gets the alert and not the button. The
  // modal depends on `chosen`, which outlasts the question, so it stays mounted with its name when
  // `isVisible` turns false.
  return (
    <>
      <ScreenContainerScrollView
        showLoading={isLoading}
        errorComponent={{ show: isError, onErrorRetry: () => void refetch() }}
        onBlur={removal.dismissError}
        style={styles.content}
      >
        {cards?.length ? (
          <PaymentMethodsList
            testID={TestID.METHODS_LIST}
            paymentMethods={cards}
            methodWithError={removal.methodWithError}
            onMethodSelect={(id) => void chooseDefault(id)}
            onMethodDelete={removal.ask}
            onMethodErrorDismiss={removal.dismissError}
          />
        ) : (
          <Alert title={t('payment_methods:no-cards')} testID={TestID.NO_METHODS_ALERT} />
        )}
        <AddPaymentMethodSection />
        <OtherPaymentMethods paymentMethods={paymentMethods} />
        {!paymentMethods?.length && <NextStepPostSignUpButton />}
      </ScreenContainerScrollView>
      {removal.chosen && (
        <DeletePaymentMethodModal
          isVisible={removal.isAsking}
          onClose={removal.cancel}
          onDeleteConfirm={() => void removal.confirm()}
          methodName={formatPaymentMethodTitle(removal.chosen)}
          testID={TestID.DELETE_CONFIRMATION_MODAL}
        />
      )}
    </>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ content: { gap: theme.spacingS } }));
