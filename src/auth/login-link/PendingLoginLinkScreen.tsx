/*
 * Signs in with the code of an opened mail link, without any input from the user. Gaining focus or
 * receiving new route parameters starts a login, and its outcome decides what follows. Success
 * greets the user and takes a guest home, while any other outcome shows an alert with ways to go
 * on. Until then, and during a further try, a loader is shown. A link with another code mounts the
 * container anew, so no failure of the previous link is carried over.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';

import { selectProfile } from '@/backend/profile';
import {
  selectIsAuthenticationSkipped,
  setIsAuthenticationSkipped,
} from '@/core/authentication/authenticationSlice';
import type { AppScreenProps } from '@/core/navigation/AppScreenProps';
import { useAuthNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';
import { Alert, Button, Loader, Typography, useToast } from '@/design_system/components';
import { rtlAnglesRightIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { LoginGrantTypeEnum } from '@/platform/backend-client';
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

import { getInitialRouteName } from '../login/getInitialRouteName';
import { useScreenLogin } from '../login/useLogin';
import { useLoginType } from '../login/useLoginType';

type PendingLoginProps = AppScreenProps<'PendingLoginLink'>;

/** Signs in whoever has opened the link of a mail. Another link begins anew. */
export const PendingLoginScreen = (props: PendingLoginProps) => (
  <PendingLoginLinkContainer key={props.route.params.loginCode} {...props} />
);

const PendingLoginLinkContainer = ({ route: { params } }: PendingLoginProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  // The store is read when the login has finished. A profile selected during render could still be
  // the one from before.
  const { getState } = useStore<RootState>();
  const { showSuccessToast } = useToast();
  const { popTo, reset } = useAuthNavigation();
  const isAuthenticationSkipped = useAppSelector(selectIsAuthenticationSkipped);
  const { loginType, createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const { login, isFocused, isLoading } = useScreenLogin();
  // Never set back to false here. A further try hides the old failure through `isLoading`, and
  // another code brings a new component.
  const [hasFailed, setHasFailed] = useState(false);

  // Replaces the whole history, so that going back doesn't lead to the used link.
  const openHome = () => reset({ index: 0, routes: [{ name: ScreenName.HomeDrawer }] });

  // An effect event sees the latest props without being a dependency. As a plain function it would
  // be new on each render, and listing it below would start the login again and again.
  const signIn = useEffectEvent(() =>
    login({ grantType: LoginGrantTypeEnum.LoginLink, loginLinkCode: params.loginCode }),
  );
  const goOn = useEffectEvent((outcome: string) => {
    // Where another login is under way, this one doesn't run and has to leave a way on as well.
    if (outcome !== 'succeeded') return setHasFailed(true);
    // Anybody may have sent the link.
    showSuccessToast(`${t('menu:welcome')} ${selectProfile(getState())?.email ?? ''}`);
    // Only a guest is moved from here; for others this screen does no navigation of its own.
    if (isAuthenticationSkipped) openHome();
  });
  // Who opens the same link once more tries again.
  useEffect(() => {
    // `params` is compared by identity: a new object with the same `loginCode` runs the effect
    // again, though the key is unchanged and nothing is remounted. Coming back into focus has the
    // same effect.
    if (isFocused) void signIn().then((outcome) => goOn(outcome));
  }, [isFocused, params]);

  // For a guest the flag is already set, and setting it again would change nothing, so he is taken
  // home directly. For others, setting it is all that happens here.
  const skip = () => {
    if (isAuthenticationSkipped) openHome();
    else dispatch(setIsAuthenticationSkipped(true));
  };

  return (
    <ScreenContainerView style={styles.page}>
      {hasFailed && !isLoading ? (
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
