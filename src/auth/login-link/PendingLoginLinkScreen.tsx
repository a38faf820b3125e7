import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import {
  selectIsAuthenticationSkipped,
  setIsAuthenticationSkipped,
} from '@/core/authentication/authenticationSlice';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Alert, Button, Loader, Typography } from '@/design_system/components';
import { rtlAnglesRightIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { LoginGrantTypeEnum } from '@/platform/backend-client';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { getInitialRouteName } from '../login/getInitialRouteName';
import { useScreenLogin } from '../login/useLogin';
import { useLoginType } from '../login/useLoginType';

/** Signs in whoever has opened the link of a mail. Another link begins anew. */
export const PendingLoginScreen = ({ route }: AppScreenProps<'PendingLoginLink'>) => {
  const { loginCode } = route.params;
  return <PendingLoginLinkContainer key={loginCode} loginLinkCode={loginCode} />;
};

const PendingLoginLinkContainer = ({ loginLinkCode }: { loginLinkCode: string }) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { popTo, reset } = useAuthNavigation();
  const isAuthenticationSkipped = useAppSelector(selectIsAuthenticationSkipped);
  const { loginType, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const { login } = useScreenLogin();
  const [hasFailed, setHasFailed] = useState(false);

  const openHome = () => reset({ index: 0, routes: [{ name: ScreenName.HomeDrawer }] });

  const signIn = async () => {
    setHasFailed(false);
    const outcome = await login({ grantType: LoginGrantTypeEnum.LoginLink, loginLinkCode });
    // Where another login is under way, this one doesn't run and has to leave a way on as well.
    if (outcome !== 'succeeded') setHasFailed(true);
    else if (isAuthenticationSkipped) openHome();
  };

  const skip = () => {
    if (isAuthenticationSkipped) openHome();
    else dispatch(setIsAuthenticationSkipped(true));
  };

  return (
    <ScreenContainerView onFocus={signIn} style={styles.page}>
      {hasFailed ? (
        <>
          <Alert type="danger" title={t('login:login-link-error')} />
          {!isAuthenticationSkipped && (
            <Button
              type="secondary"
              onPress={() =>
                popTo(getInitialRouteName(loginType, createdAtLoginLink, lifetimeInMinutes))
              }
            >
              {t('login:back-to-login-button')}
            </Button>
          )}
          <Button type="secondary" rightIcon={rtlAnglesRightIcon} onPress={skip}>
            {t('login:button-skip')}
          </Button>
        </>
      ) : (
        <>
          <Typography type="h1" style={styles.title}>
            {t('login:logging-in-title')}...
          </Typography>
          <Loader type="circleFade" size="L" />
        </>
      )}
    </ScreenContainerView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { justifyContent: 'center', gap: theme.spacingS },
    title: { textAlign: 'center' },
  }),
);
