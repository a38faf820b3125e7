import { createContext, use, useCallback, useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { ConfirmationModal } from '@/shared/ConfirmationModal';

import { useActiveReservation } from './useActiveReservation';

type Ask = (replace: () => void) => void;

const AskContext = createContext<Ask>(() => {});

/** Gives what asks the driver, who has a reservation, whether another is to take its place. */
export const useAskToReplace = () => use(AskContext);

/** Stands around a screen where he can reserve, and asks over it. */
export const ReplacementQuestion = ({ children }: { children: ReactNode }) => {
  const { t } = useTranslation();
  const { hasActiveReservation } = useActiveReservation();
  const [replace, setReplace] = useState<() => void>();
  const ask = useCallback<Ask>((next) => setReplace(() => next), []);
  const close = () => setReplace(undefined);
  // It may have ended meanwhile, or been cancelled on another phone.
  if (replace && !hasActiveReservation) close();

  return (
    <>
      <AskContext value={ask}>{children}</AskContext>
      <ConfirmationModal
        isVisible={!!replace}
        title={t('reservation:cancel-first-title')}
        message={t('reservation:cancel-first-message')}
        confirmText={t('reservation:cancel-first-ok-btn')}
        cancelText={t('reservation:cancel-first-dismiss-btn')}
        onConfirm={() => {
          close();
          replace?.();
        }}
        onClose={close}
      />
    </>
  );
};
