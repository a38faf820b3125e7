import { createContext, use, useCallback, useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { whenKept } from '@/backend/reservation';
import type { EVSESchema } from '@/platform/backend-client';
import { ConfirmationModal } from '@/shared/ConfirmationModal';

import { useActiveReservation } from './useActiveReservation';

type Ask = (replace: () => void) => void;

const AskContext = createContext<Ask>(() => {});

/** Gives what asks the driver, who has a reservation, whether another is to take its place. */
export const useAskToReplace = () => use(AskContext);

interface ReplacementQuestionProps {
  /** The charge point that he can reserve there. */
  evse?: EVSESchema;
  children: ReactNode;
}

/** Stands around a screen where he can reserve, and asks over it. */
export const ReplacementQuestion = ({ evse, children }: ReplacementQuestionProps) => {
  const { t } = useTranslation();
  const { activeReservation, hasActiveReservation } = useActiveReservation();
  const isFree = !!evse?.isAvailable;
  const [question, setQuestion] = useState<{ replace: () => void; isOfFree: boolean }>();
  const ask = useCallback<Ask>((replace) => setQuestion({ replace, isOfFree: isFree }), [isFree]);
  const close = () => setQuestion(undefined);
  // It may have ended meanwhile, or been moved here on another phone.
  const isReplaceable = hasActiveReservation && !(evse && whenKept(evse, activeReservation));
  // Nobody gives it up for a place in a queue that he knows nothing of.
  if (question && (!isReplaceable || (question.isOfFree && !isFree))) close();

  return (
    <>
      <AskContext value={ask}>{children}</AskContext>
      <ConfirmationModal
        isVisible={!!question}
        title={t('reservation:cancel-first-title')}
        message={t('reservation:cancel-first-message')}
        confirmText={t('reservation:cancel-first-ok-btn')}
        cancelText={t('reservation:cancel-first-dismiss-btn')}
        onConfirm={() => {
          close();
          question?.replace();
        }}
        onClose={close}
      />
    </>
  );
};
