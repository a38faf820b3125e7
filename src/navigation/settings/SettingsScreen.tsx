/*
 * Draws the settings page: language, theme and developer endpoints for everybody, the user's own
 * settings for those signed in, and the app version at the end. The result of useIfSignedIn serves
 * twice, as the options of the profile query and as the test for showing UserSettings.
 */
import { StyleSheet, View } from 'react-native';

import { DevEndpointContainer } from '@/auth/dev-endpoints/DevEndpointContainer';
import { LanguageSwitcher } from '@/auth/language-switcher/LanguageSwitcher';
import { useGetProfileQuery } from '@/backend/profile';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { Typography } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { device } from '@/platform/device';
import { ScreenContainerScrollView } from '@/shared/screen-container/ScreenContainerScrollView';

import { ThemeSwitcher } from './ThemeSwitcher';
import { UserSettings } from './UserSettings';

export const SettingsScreen = () => {
  const styles = useStyles();
  const signedIn = useIfSignedIn();
  // When skip is set, no profile is requested and profile may be undefined; the comparison with
  // true below then gives false for wantsNews.
  const { data: profile, isFetching } = useGetProfileQuery(undefined, signedIn);

  // Loading shows just while there is no profile yet. A later refetch leaves the page in place.
  return (
    <ScreenContainerScrollView showLoading={isFetching && !profile} style={styles.page}>
      <LanguageSwitcher />
      <ThemeSwitcher />
      <DevEndpointContainer />
      {!signedIn.skip && <UserSettings wantsNews={profile?.receiveNewsAndPromotions === true} />}
      <View style={styles.end}>
        <Typography type="bodySmall" style={styles.version}>
          {device.appVersion} ({device.buildNumber})
        </Typography>
      </View>
    </ScreenContainerScrollView>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    page: { gap: theme.spacingS },
    end: { flex: 1, justifyContent: 'flex-end' },
    version: { textAlign: 'center' },
  }),
);
