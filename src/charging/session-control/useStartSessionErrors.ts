import { useTranslation } from 'react-i18next';

import { useProfileStatuses } from '@/backend/profile';
import { isStartRefused, type SessionStartError } from '@/backend/session';
import { useGetTopUpStatusQuery } from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { LimitChargingWhenProfileIncompleteEnum } from '@/platform/backend-client';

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
  const explain = useExplainRefusal();
  const { currentData: topUp } = useGetTopUpStatusQuery(
    undefined,
    useIfSignedIn(failure?.status === 403),
  );
  return failure && explain(failure, !!topUp?.topUpEnabled);
}

/** The same for whoever hears of the refusal only when it comes. */
export function useExplainRefusal() {
  const { t } = useTranslation();
  const verificationError = useProfileVerificationErrors();

  return (failure: SessionStartError, isTopUpOffered = false): SessionError => {
    const { status, sessionId } = failure;
    const message = failure.message?.trim() || t('common:generic-error.message');
    const explain = (errorMessage: string, help?: Partial<SessionError>) => ({
      ...NO_HELP,
      errorMessage,
      ...help,
    });
    // Another card wouldn't help.
    if (!isStartRefused(failure)) return explain(t('session:start.failure'));
    switch (status) {
      case 402:
        return explain(t('session:start.unpaid-session-failure'), {
          shouldShowUnpaidSessionButton: true,
          sessionId,
        });
      case 403:
        return explain(message, { shouldShowTopUpButton: isTopUpOffered });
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
      case 404:
      case 406:
        return explain(t('session:start.failure'));
      default:
        return explain(t('session:start.unable-to-start-charging'));
    }
  };
}

const { AllCharging, PublicChargingOnly } = LimitChargingWhenProfileIncompleteEnum;
const STOPS_PUBLIC_CHARGING = new Set<unknown>([AllCharging, PublicChargingOnly]);

/** What the operator wants of the driver's profile before he may charge. */
export function useProfileVerificationErrors() {
  const { t } = useTranslation();
  const { profile, hasProfileCompleted, hasEmailVerified, hasPhoneVerified } = useProfileStatuses();
  const { fields, flags } = profile ?? {};

  if (
    STOPS_PUBLIC_CHARGING.has(fields?.limitChargingWhenProfileIncomplete) &&
    !hasProfileCompleted
  ) {
    return t('verify:cannot-start-charging.incomplete');
  }
  if (flags?.no_service_if_email_not_verified && !hasEmailVerified) {
    return t('verify:cannot-start-charging.email-not-verified');
  }
  if (flags?.no_service_if_phone_not_verified && !hasPhoneVerified) {
    return t('verify:cannot-start-charging.phone-not-verified');
  }
  return undefined;
}
