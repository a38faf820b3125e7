import { useTranslation } from 'react-i18next';

import type { SessionStartError } from '@/backend/session';
import { useGetTopUpStatusQuery } from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';

import { useProfileVerificationErrors } from './useProfileVerificationErrors';

/** Why a charge can't start, and which one button helps. */
export interface SessionError {
  errorMessage: string;
  shouldShowTopUpButton: boolean;
  shouldShowUnpaidSessionButton: boolean;
  shouldVerifyProfile: boolean;
  /** The session that must be paid first. */
  sessionId?: SessionStartError['sessionId'];
}

const NO_HELP = {
  shouldShowTopUpButton: false,
  shouldShowUnpaidSessionButton: false,
  shouldVerifyProfile: false,
};

/** Puts a refused check, start or boost into words for the driver. */
export function useStartSessionErrors(failure?: SessionStartError): SessionError | undefined {
  const { t } = useTranslation();
  const { currentData: topUp } = useGetTopUpStatusQuery(undefined, useIfSignedIn());
  const verificationError = useProfileVerificationErrors();
  if (!failure) return undefined;

  const { status, sessionId } = failure;
  const message = failure.message?.trim() || t('common:generic-error.message');
  const explain = (errorMessage: string, help?: Partial<SessionError>) => ({
    ...NO_HELP,
    errorMessage,
    ...help,
  });
  switch (status) {
    case 402:
      return explain(t('session:start.unpaid-session-failure'), {
        shouldShowUnpaidSessionButton: true,
        sessionId,
      });
    case 403:
      return explain(message, { shouldShowTopUpButton: !!topUp?.topUpEnabled });
    case 405:
      return explain(t('session:start.pre-authorization-failed'));
    case 407:
      return explain(t('session:start.payment-method-cannot-be-used'));
    case 408:
      return explain(t('session:start.access_is_restricted'));
    case 409:
      return explain(t('session:start.concurrent-session-failure'));
    case 412:
    case 413:
      return explain(message);
    case 418:
      return explain(t('session:start.add-payment-method-to-start-charging'));
    case 425:
      return explain(verificationError ?? t('session:start.account_verification_not_complete'), {
        shouldVerifyProfile: true,
      });
    case undefined: // no answer
    case 404:
    case 406:
      return explain(t('session:start.failure'));
    default:
      return explain(t('session:start.unable-to-start-charging'));
  }
}
