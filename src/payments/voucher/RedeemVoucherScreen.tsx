/*
 * Redeems a voucher code, typed or brought by a link, and tells how it went. Both ways end in
 * submit, which sorts the result into unknown, failed and redeemed, and then asks whether the
 * driver is still here. With a balance he is taken to it; without one he stays and gets a toast.
 * The form is replaced by an alert when vouchers are off or nobody is signed in, and it is emptied
 * when the screen loses focus.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { SignInButton } from '@/auth/login/SignInButton';
import { useRedeemVoucherMutation } from '@/backend/wallet';
import { isOutcomeUnknown, onceKnown } from '@/core/api';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOncePerVisit } from '@/core/navigation/useOncePerVisit';
import { useWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import { Alert, Button, Input, useToast } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

/** Turns a code into money. One that comes with a link is redeemed at once. */
export const RedeemVoucherScreen = () => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { showErrorToast, showInfoToast, showSuccessToast } = useToast();
  const isSignedIn = useAppSelector(selectIsAuthenticated);
  const { features } = useSettings();
  // Settings that haven't arrived count as switched off.
  const isEnabled = !!features?.vouchers?.isEnabled;
  const hasBalance = !!features?.payments?.isBalanceEnabled;
  const { wishFor } = useWish<string>();
  const tellIfLeft = useTellIfLeft();
  const [redeem, { error, isLoading, reset }] = useRedeemVoucherMutation();
  const [code, setCode] = useState('');
  const getMessage = (failure: unknown) => getFailureMessage(failure, t('generic-errors:message'));

  const submit = (voucher: string) =>
    void wishFor(voucher, async (signal) => {
      // The mutation's promise resolves with an error instead of throwing, so each case can be
      // handled below without a catch.
      const { error: failure } = await redeem({ voucher });
      const tellSuccess = () =>
        showSuccessToast(hasBalance ? t('redeem:notice') : t('invite:thank-you'));
      // An answer that comes later is told by toast, because this screen may be gone by then.
      void onceKnown(failure, (isRedeemed) =>
        isRedeemed ? tellSuccess() : showErrorToast(t('generic-errors:message')),
      );
      // An unknown outcome isn't treated as a failure: it goes on below. A failure ends here, and
      // so does a success whose visit is over, which needs a toast as nothing else would show it.
      if (isOutcomeUnknown(failure)) {
        showInfoToast(t('payment-transaction-sca:waiting-for-3ds-result'));
      } else if (failure) {
        return tellIfLeft(failure, getMessage(failure));
      } else if (signal.aborted) {
        return tellSuccess();
      }
      // What is still aborted here has an unknown outcome, and must not pull the driver away from
      // where he is now.
      if (signal.aborted) return;
      // Without a balance there is nothing to look at. After an unknown outcome the code stays in
      // the field; after a success it is cleared.
      if (!hasBalance) {
        if (failure) return;
        setCode('');
        return tellSuccess();
      }
      // There he sees whether it has come.
      const target = { screen: ScreenName.MyBalance, initial: false, pop: true } as const;
      // The option initial: false keeps the stack's own first screen beneath, so that going back
      // from the balance works.
      navigate(ScreenName.MyBalanceStack, target);
    });
  // The code is put in the field to be seen, but handed to submit directly, as the state changes
  // only with the next render.
  useOncePerVisit(({ voucher }: NonNullable<AppParamList['RedeemVoucher']>) => {
    if (!voucher || !isEnabled || !isSignedIn) return;
    setCode(voucher);
    submit(voucher);
  });
  // Clearing the field alone would leave the error of the last code standing: reset takes it off
  // the mutation.
  const forget = () => {
    setCode('');
    reset();
  };

  // ' AB12 ' is sent as 'AB12'. Spaces alone give an empty text, which disables the button and
  // makes the return key do nothing.
  const typed = code.trim();
  if (!isEnabled || !isSignedIn) {
    return (
      <ScreenContainerScrollView style={styles.content}>
        <Alert title={isEnabled ? t('redeem:please-login') : t('common:generic-error.message')} />
        {isEnabled && <SignInButton />}
      </ScreenContainerScrollView>
    );
  }
  return (
    <ScreenContainerScrollView onBlur={forget} style={styles.content}>
      <Input
        label={t('redeem:code-label')}
        placeholder="ABCDEFG"
        value={code}
        onChangeText={setCode}
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="go"
        onSubmitEditing={() => typed && submit(typed)}
      />
      <Button disabled={!typed} isLoading={isLoading} onPress={() => submit(typed)}>
        {t('redeem:title')}
      </Button>
      {!!error && <Alert type="danger" title={getMessage(error)} />}
    </ScreenContainerScrollView>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ content: { gap: theme.spacingS } }));
