/*
 * Leads a driver through adding one payment method. The payment settings name the processor,
 * usePaymentMethodIntent reads the intent, and renderForm picks the form by the processor's type.
 * The card field and the web page share one submit from useAddPaymentMethod: a success ends in
 * onAdded, a failure comes back to the form and is shown by renderAlert. A failure to read the
 * intent goes to the screen's error component instead.
 */
import { useTranslation } from 'react-i18next';

import { PaymentProcessorWithSdkEnum, useGetPaymentSettingsQuery } from '@/backend/payments';
import { isDeclined } from '@/core/api';
import { decidedBy } from '@/core/api/decidedBy';
import type { AppScreenProps, ChosenFor } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { Alert } from '@/design_system/components';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { useChoose } from '../payment-choice/useChoose';
import { StripePaymentMethod } from './StripePaymentMethod';
import { useAddPaymentMethod } from './useAddPaymentMethod';
import { usePaymentErrors, usePaymentIntentErrors } from './usePaymentErrors';
import { usePaymentMethodIntent } from './usePaymentMethodIntent';
import { WebViewPaymentMethod } from './WebViewPaymentMethod';

const TestID = {
  AddPaymentContainer: 'AddPaymentContainer',
  StripePaymentMethodID: 'StripePaymentMethodID',
  AlertError: 'AlertError',
} as const;

interface AddPaymentMethodContainerProps extends ChosenFor {
  /** What follows once the method is stored, in place of the way back. */
  navigateCallback?: () => void;
}

/** Has a card registered by the operator's payment processor, in its own field or on its page. */
export const AddPaymentMethodContainer = ({
  navigateCallback,
  ...chosenFor
}: AddPaymentMethodContainerProps) => {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const choose = useChoose(chosenFor);
  const { operatorCountry } = useOperatorSetup();
  const settings = useGetPaymentSettingsQuery(operatorCountry ?? undefined);
  // currentData is empty while the settings of another country load, so the processor of the
  // earlier country isn't taken for the new one.
  const processorType = settings.currentData?.paymentProcessor?.type;
  const { intent, failure, reading, readAnother } = usePaymentMethodIntent();
  const { isLoading, isError, refetch } = decidedBy({ settings, reading });
  const intentErrors = usePaymentIntentErrors(failure);

  const adding = useAddPaymentMethod({
    processorType,
    intent,
    readAnotherIntent: readAnother,
    // Runs once the method is stored and this screen has focus: a driver who has gone to another
    // tab is not pulled away from it.
    onAdded(paymentId) {
      choose({ paymentId });
      (navigateCallback ?? goBack)();
    },
  });
  // Covers only the failure to add; intentErrors has the words for a failed intent.
  const { message } = usePaymentErrors(adding.failure);
  const form = {
    isLoading: adding.isLoading,
    isError: !!adding.failure,
    // Nothing needs to await it: submit catches its own failures and ignores a call while an
    // earlier one is on its way.
    onSubmit: () => void adding.submit(),
    renderAlert: () => (
      <Alert
        type="danger"
        testID={TestID.AlertError}
        title={t('addPaymentMethod:adding-failed')}
        message={processorType ? message : t('addPaymentMethod:missing-payment-processor')}
      />
    ),
  };

  // A type that isn't named here, or none at all, falls through to the web page. With none, submit
  // throws before anything is sent, and the alert speaks of the missing processor.
  const renderForm = () => {
    if (processorType === PaymentProcessorWithSdkEnum.Stripe) {
      return <StripePaymentMethod {...form} testID={TestID.StripePaymentMethodID} />;
    }
    if (processorType === PaymentProcessorWithSdkEnum.Braintree) {
      return <Alert title={t('common:generic-error.message')} />;
    }
    return <WebViewPaymentMethod {...form} paymentMethodResponse={intent} />;
  };

  return (
    <ScreenContainerScrollView
      testID={TestID.AddPaymentContainer}
      showLoading={isLoading}
      errorComponent={{
        show: isError,
        // Who has too many cards, or may have none, gets no other answer.
        onErrorRetry: isDeclined(failure) ? undefined : refetch,
        ...intentErrors,
      }}
    >
      {renderForm()}
    </ScreenContainerScrollView>
  );
};

export const AddPaymentMethodScreen = ({ route }: AppScreenProps<'AddPaymentMethod'>) => (
  <AddPaymentMethodContainer {...route.params} />
);
