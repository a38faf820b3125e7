/*
 * Turns the error code of the active session's EVSE, read straight from the store, into a danger
 * alert for three known codes.
 */
import { useTranslation } from 'react-i18next';

import { selectActiveSessionEvseErrorCode } from '@/backend/session';
import { SessionAlert } from '@/charging/rules';
import { useAppSelector } from '@/core/store';
import { EvseErrorCodeEnum } from '@/platform/backend-client';

/** What the charger complains about, where the driver can do something about it. */
export const EvseErrorCodAlert = () => {
  const { t } = useTranslation();
  switch (useAppSelector(selectActiveSessionEvseErrorCode)) {
    // These two codes share one case and so show the same message.
    case EvseErrorCodeEnum.EVCommunicationError:
    case EvseErrorCodeEnum.GroundFailure:
      return <SessionAlert type="danger" message={t('session:error-code.EVCommunicationError')} />;
    case EvseErrorCodeEnum.ConnectorLockFailure:
      return <SessionAlert type="danger" message={t('session:error-code.ConnectorLockFailure')} />;
    // Other codes, and no code at all, show nothing.
    default:
      return null;
  }
};
