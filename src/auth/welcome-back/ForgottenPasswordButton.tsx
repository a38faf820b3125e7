/*
 * Offers a text button that requests a recovery mail for the given address; useRecoveryMail
 * supplies the busy state and the failure text, which appears below the button.
 */
import { useTranslation } from 'react-i18next';

import { Alert, Button } from '@/design_system/components';

import { useRecoveryMail } from '../forgotten-password/useRecoveryMail';

export const ForgottenPasswordButton = ({ email }: { email: string }) => {
  const { t } = useTranslation();
  const { sendRecoveryMail, isLoading, failure } = useRecoveryMail();
  return (
    <>
      <Button type="text" isLoading={isLoading} onPress={() => sendRecoveryMail(email)}>
        {t('login:button-forgotten')}
      </Button>
      {failure && <Alert type="danger" title={failure} />}
    </>
  );
};
