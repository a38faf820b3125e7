import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ScrollView } from 'react-native';

import { InvoiceForm } from '@/auth/invoice/InvoiceForm';
import { AdHocTermsForm } from '@/auth/terms/TermsForm';
import {
  useGetInvoiceDetailsQuery,
  useUpdateInvoiceMutation,
} from '@/backend/invoice/InvoiceEndpoints';
import { useGetPaymentMethodsQuery, useGetPaymentSettingsQuery } from '@/backend/payments';
import { useGetTermsQuery } from '@/backend/terms';
import { setIsAdHoc } from '@/core/authentication/authenticationSlice';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useAppDispatch } from '@/core/store';
import { AddPaymentMethodContainer } from '@/payments/add-payment-method/AddPaymentMethodScreen';
import { ReceiptIssuePeriodEnum, type PaymentMethodSchema } from '@/platform/backend-client';
import { DescribedFormFrame } from '@/shared/forms/DescribedFormFrame';
import { useSaving } from '@/shared/forms/useSaving';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';
import { StepPager } from '@/shared/StepPager';

import { AdHocChargingReceiptStep } from './AdHocChargingReceiptStep';
import { endAdHocLogin } from './useAdHocLogin';
import { useAdHocStart } from './useAdHocStart';

/** Asks a guest for what the operator needs of him, and starts his charge. */
export const AdHocChargingStepsScreen = ({ route }: AppScreenProps<'AdHocChargingSteps'>) => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { startAsAdHoc } = useAdHocStart(route.params.evseId);
  const steps = useAdHocChargingSteps();
  const [index, setIndex] = useState(0);
  const step = steps[index]!;
  const goOn = () => setIndex(index + 1);

  // Whichever way he leaves.
  useEffect(() => () => void dispatch(endAdHocLogin()), [dispatch]);

  const finish = (cards: PaymentMethodSchema[]) => {
    dispatch(setIsAdHoc(true));
    startAsAdHoc(cards);
    goBack();
  };

  return (
    <StepPager
      title={t('session:start.ad-hoc-charging-steps-title')}
      page={step}
      currentStep={index + 1}
      totalSteps={steps.length + 1}
    >
      {step === 'terms' && <AdHocChargingTermsStep onNextStep={goOn} />}
      {step === 'invoice' && <AdHocChargingInvoiceStep onNextStep={goOn} />}
      {step === 'receipt' && <AdHocChargingReceiptStep onNextStep={goOn} />}
      {step === 'payment' && <AdHocChargingPaymentMethodStep onNextStep={finish} />}
    </StepPager>
  );
};

function useAdHocChargingSteps() {
  const { operatorCountry } = useOperatorSetup();
  const { data: payments } = useGetPaymentSettingsQuery(operatorCountry ?? undefined);
  const { data: invoice } = useGetInvoiceDetailsQuery();
  // Once he has given them, they are no longer missing, and the step stays. A form without fields can't be
  // saved: nobody would come past it.
  const [isInvoiceMissing] = useState(
    !!invoice?.detailsRequired && Object.keys(invoice.fields ?? {}).length > 0,
  );
  const steps = {
    terms: true,
    invoice: isInvoiceMissing,
    receipt: payments?.receiptIssuePeriod === ReceiptIssuePeriodEnum.Each,
    payment: true,
  };
  return (Object.keys(steps) as (keyof typeof steps)[]).filter((step) => steps[step]);
}

interface StepProps {
  onNextStep: () => void;
}

/** Also for who has accepted the terms before the app opened. Nothing is sent. */
const AdHocChargingTermsStep = ({ onNextStep }: StepProps) => {
  const frame = useRef<ScrollView>(null);
  const { data: terms, isFetching, refetch } = useGetTermsQuery();
  return (
    <ScreenContainerScrollView
      ref={frame}
      showLoading={!terms && isFetching}
      errorComponent={{ show: !terms, onErrorRetry: () => void refetch() }}
    >
      {terms && <AdHocTermsForm terms={terms} onSubmit={onNextStep} scrollViewRef={frame} />}
    </ScreenContainerScrollView>
  );
};

const AdHocChargingInvoiceStep = ({ onNextStep }: StepProps) => {
  const frame = useRef<ScrollView>(null);
  const query = useGetInvoiceDetailsQuery();
  const saving = useSaving(useUpdateInvoiceMutation(), onNextStep);
  return (
    <DescribedFormFrame queries={[query]} scrollViewRef={frame}>
      {query.data && <InvoiceForm {...saving} invoiceData={query.data} scrollViewRef={frame} />}
    </DescribedFormFrame>
  );
};

interface PaymentMethodStepProps {
  onNextStep: (cards: PaymentMethodSchema[]) => void;
}

const AdHocChargingPaymentMethodStep = ({ onNextStep }: PaymentMethodStepProps) => {
  // They are read anew with each that is stored.
  const { data: cards, isFetching, refetch } = useGetPaymentMethodsQuery();
  const [isStored, setIsStored] = useState(false);
  const isDone = isStored && !isFetching && !!cards?.length;

  const goOn = useEffectEvent(() => onNextStep(cards!));
  useEffect(() => {
    if (isDone) goOn();
  }, [isDone]);

  if (!isStored) return <AddPaymentMethodContainer navigateCallback={() => setIsStored(true)} />;
  return (
    <ScreenContainerView
      showLoading={isFetching || isDone}
      errorComponent={{ show: true, onErrorRetry: () => void refetch() }}
    />
  );
};
