/*
 * Checks a code of four cells as soon as it is complete, and calls onVerified when the backend
 * accepts it. Two mutations work here: one verifies, the other has a new code sent. The typed code
 * is kept in state, so that a retry can send it again, while a ref notes whether anything was
 * typed since a new code was last asked for. That ref decides whether the answer to such a request
 * may empty the input.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useResendCodeMutation, useVerifyProfileMutation } from '@/backend/profile';
import { isDeclined } from '@/core/api';
import { Alert, Button } from '@/design_system/components';
import { envelope, message } from '@/design_system/icons';
import type { ResendVerifyTypeEnum } from '@/platform/backend-client';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { LoadingOverlay } from '@/shared/LoadingOverlay';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import { CodeInput } from '../code-input/CodeInput';
import { ProfileVerifyStep } from './ProfileVerifyStep';

interface VerifyCodeStepProps {
  type: ResendVerifyTypeEnum;
  onVerified: () => void;
}

/** Takes the code that the backend has sent to the driver's address or telephone. */
export const VerifyCodeStep = ({ type, onVerified }: VerifyCodeStepProps) => {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  // A ref, not state: sendAnew reads it after an await, where a state value would still be that of
  // the render it was called from.
  const hasTypedAnew = useRef(false);
  const [verify, { isLoading, error, reset }] = useVerifyProfileMutation();
  const [resend, sending] = useResendCodeMutation();
  const tellIfLeft = useTellIfLeft();
  const texts = {
    email: { description: t('verify:instructions-email'), sent: t('verify:resend-success-code') },
    phone: {
      description: t('verify:instructions-phone'),
      sent: t('verify:resend-success-phone-code'),
    },
  }[type];

  const getMessage = (failure: unknown) =>
    isDeclined(failure) ? t('verify:wrong-code') : getFailureMessage(failure);

  // Takes the code as an argument, because the state set by the same keystroke need not have been
  // rendered yet and could lack the last character.
  const check = async (typedCode: string) => {
    Keyboard.dismiss();
    const answer = await verify({ code: typedCode, type });
    if (answer.error) tellIfLeft(answer.error, getMessage(answer.error));
    else onVerified();
  };

  const typeCode = (typedCode: string) => {
    hasTypedAnew.current = true;
    setCode(typedCode);
  };

  const sendAnew = async () => {
    // Set back before the request, so that only what is typed during the wait counts.
    hasTypedAnew.current = false;
    const answer = await resend(type);
    tellIfLeft(answer.error, t('verify:error-resend-code'));
    // The new code puts an end to the one that was typed. It can be here, and typed, before the answer.
    if (answer.error || hasTypedAnew.current) return;
    setCode('');
    // Forgets the last check, so that its alert and retry button go together with the code.
    reset();
  };

  // The retry is there only for failures other than a decline, and sends the code still held in
  // state.
  return (
    <ProfileVerifyStep icon={type === 'email' ? envelope : message} description={texts.description}>
      <View>
        <CodeInput
          value={code}
          onChange={typeCode}
          onComplete={(typedCode) => void check(typedCode)}
          cells={4}
          label={t('login:enterOtpCode.placeholder')}
          disabled={isLoading}
          style={styles.code}
        />
        {isLoading && <LoadingOverlay />}
      </View>
      {!!error && <Alert type="danger" title={getMessage(error)} />}
      {!!error && !isDeclined(error) && (
        <Button onPress={() => void check(code)}>{t('common:generic-error.retry-button')}</Button>
      )}
      {sending.isSuccess && <Alert type="success" title={texts.sent} />}
      {sending.isError && <Alert type="danger" title={t('verify:error-resend-code')} />}
      <Button
        type="secondary"
        isLoading={sending.isLoading}
        disabled={isLoading}
        onPress={() => void sendAnew()}
      >
        {t('verify:resend-code')}
      </Button>
    </ProfileVerifyStep>
  );
};

const styles = StyleSheet.create({ code: { alignSelf: 'center', width: '60%' } });
