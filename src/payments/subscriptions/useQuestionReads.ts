/*
 * Supplies a sheet with its words, with the decision that a press depends on, and with a last
 * check before the press is carried out. present combines the texts with the reads they rest on;
 * lookAgain fetches fresh data, writes the texts again and rejects if they differ. Both use the
 * same describe, so the check compares exactly what the driver was told.
 */
import { useGetPaymentMethodsQuery, useGetPaymentSettingsQuery } from '@/backend/payments';
import {
  SubscriptionsEndpoints,
  useGetSubscriptionPlansQuery,
  useGetSubscriptionSettingsQuery,
} from '@/backend/subscriptions';
import { readAnew } from '@/core/api';
import { asOfNow, decidedBy, forDecision, type Read } from '@/core/api/decidedBy';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useOperatorSetup } from '@/core/operator-setup/useOperatorSetup';
import { useGetCurrencyQuery } from '@/core/settings/SettingsEndpoints';
import { useAppDispatch } from '@/core/store';

import { ActionType, isStillAsked, type Question, type Situation } from './subscriptionActions';
import { useQuestionTexts } from './useQuestionTexts';

const { getSubscriptionPlans, getSubscriptionSettings } = SubscriptionsEndpoints.endpoints;

/** What a sheet says, and all that a press on it is decided by: as things stand now, or not at all. */
export function useQuestionReads(situation: Situation) {
  const dispatch = useAppDispatch();
  const describe = useQuestionTexts();
  const { operatorCountry } = useOperatorSetup();
  // Shared by the three reads that depend on who is signed in; payment settings and currencies are
  // read without it.
  const ofDriver = {
    ...useIfSignedIn(),
    selectFromResult: (read: Omit<Read<unknown>, 'refetch'> & { isSuccess: boolean }) =>
      forDecision(asOfNow(read)),
  };
  const own = useGetSubscriptionSettingsQuery(undefined, ofDriver);
  const plans = useGetSubscriptionPlansQuery(undefined, ofDriver);
  const methods = useGetPaymentMethodsQuery(undefined, ofDriver);
  const country = operatorCountry ?? undefined;
  const settings = useGetPaymentSettingsQuery(country, { selectFromResult: forDecision });
  const currencies = useGetCurrencyQuery(undefined, { selectFromResult: forDecision });

  return {
    present(question: Question) {
      const texts = describe(question, situation);
      // Only what the question needs is passed on. A cancellation has no offer and takes no
      // payment, so neither plans nor payment methods hold it up.
      const decision = decidedBy({
        ...{ own, settings, currencies },
        plans: texts.offer && plans,
        methods: question.type === ActionType.Cancel ? undefined : methods,
      });
      return { ...texts, decision };
    },

    /** Fails where the press would do something else than the sheet says: it may have lain there for an hour. */
    async lookAgain(question: Question) {
      // Written before the wait, from the situation that the sheet was showing.
      const told = describe(question, situation);
      const [subscription, offered] = await Promise.all([
        readAnew(getSubscriptionSettings, undefined, dispatch),
        told.offer ? readAnew(getSubscriptionPlans, undefined, dispatch) : situation.plans,
      ]);
      const now = { subscription, plans: offered };
      // describe returns a new object each time, so the contents are compared. A price that has
      // gone from 10 to 12 changes offer.price and stops the press.
      const isSame = JSON.stringify(describe(question, now)) === JSON.stringify(told);
      // Equal words aren't enough: a plan cancelled elsewhere in the meantime can give the same
      // text, but getAction then answers with renewal.
      if (!isSame || !isStillAsked(question, now)) throw new Error('It is another question by now');
    },
  };
}
