import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { PaymentProcessorWithSdkEnum, useAddNewPaymentMethodMutation } from '@/backend/payments';
import type { ChosenMethod } from '@/core/navigation/AppScreenProps';
import {
  RequestError,
  type PaymentMethodIntentResponseSchema,
  type PaymentsSettingsSchema,
} from '@/platform/backend-client';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

interface NewPaymentMethod {
  processorType?: NonNullable<PaymentsSettingsSchema['paymentProcessor']>['type'];
  intent?: PaymentMethodIntentResponseSchema;
  readAnotherIntent: () => Promise<PaymentMethodIntentResponseSchema>;
  onAdded: (added: ChosenMethod) => void;
}

/** Adds one payment method: after a success, and while it is on its way, nothing more is sent. */
export function useAddPaymentMethod({
  processorType,
  intent,
  readAnotherIntent,
  onAdded,
}: NewPaymentMethod) {
  const { t } = useTranslation();
  const tellIfLeft = useTellIfLeft();
  const [addPaymentMethod] = useAddNewPaymentMethodMutation();
  const [state, setState] = useState<'open' | 'sent' | { added: ChosenMethod }>('open');
  const [failure, setFailure] = useState<unknown>();
  const isSent = useRef(false);
  const isIntentSpent = useRef(false);
  const visit = useId();

  const add = async () => {
    if (!processorType || !intent) throw new Error('Missing payment processor');
    const options = isIntentSpent.current ? await readAnotherIntent() : intent;
    isIntentSpent.current = false;
    return addPaymentMethod({ paymentProcessorType: processorType, options, visit }).unwrap();
  };

  const submit = async () => {
    if (isSent.current) return;
    isSent.current = true;
    setState('sent');
    setFailure(undefined);
    try {
      setState({ added: await add() });
    } catch (error) {
      isSent.current = false;
      // The kit had confirmed the card before the backend was asked, and does that only once.
      isIntentSpent.current =
        processorType === PaymentProcessorWithSdkEnum.Stripe && error instanceof RequestError;
      setState('open');
      if (!tellIfLeft(error, t('addPaymentMethod:adding-failed'))) setFailure(error);
    }
  };

  // Who is at another tab when the card is stored is led on once he is back.
  const isFocused = useIsFocused();
  const leave = useEffectEvent(onAdded);
  useEffect(() => {
    if (typeof state === 'object' && isFocused) leave(state.added);
  }, [state, isFocused]);

  return { submit, isLoading: state !== 'open', failure };
}
