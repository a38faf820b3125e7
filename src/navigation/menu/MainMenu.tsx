import { useDrawerStatus } from '@react-navigation/drawer';
import { DrawerActions } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useGetContentQuery } from '@/backend/content/ContentEndpoints';
import { onlyData } from '@/core/api';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/core/store';
import { themedStyles } from '@/design_system/theme';
import { SafeAreaView } from '@/platform/safe-area';
import { useOpenMenu } from '@/shared/focus';

import { AdHocUserMenuContent } from './AdHocUserMenuContent';
import { CustomMenuItems } from './CustomMenuItems';
import { LoggedInUserMenuContent } from './LoggedInUserMenuContent';

/** What the home drawer holds. */
export const MainMenu = () => {
  const styles = useStyles();
  const { dispatch } = useAppNavigation();
  const openMenu = useOpenMenu(useDrawerStatus() === 'open', () =>
    dispatch(DrawerActions.closeDrawer()),
  );
  // Neither the start nor a screen reader has to do with a closed menu.
  if (!useIsDrawerSeen()) return null;

  return (
    <SafeAreaView style={styles.panel}>
      <View {...openMenu} style={styles.menu}>
        <MenuContent />
      </View>
    </SafeAreaView>
  );
};

/** It isn't drawn anew while the drawer opens and closes. */
const MenuContent = memo(function MenuContent() {
  const styles = useStyles();
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { data: content } = useGetContentQuery(undefined, { selectFromResult: onlyData });
  return (
    <ScrollView contentContainerStyle={[styles.content, !isAuthenticated && styles.guest]}>
      {isAuthenticated ? <LoggedInUserMenuContent /> : <AdHocUserMenuContent />}
      <CustomMenuItems items={content?.customMenuItems ?? []} />
    </ScrollView>
  );
});

/** By then a closed drawer has left the screen. */
const LEAVING_TIME = 500;

/** Whether any of the drawer can be seen, also while it closes. */
function useIsDrawerSeen() {
  const isOpen = useDrawerStatus() === 'open';
  const [isSeen, setIsSeen] = useState(isOpen);
  if (isOpen && !isSeen) setIsSeen(true);

  useEffect(() => {
    if (isOpen) return undefined;
    const timer = setTimeout(() => setIsSeen(false), LEAVING_TIME);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isSeen;
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    panel: { flex: 1 },
    // Browsers would draw a ring around the whole menu.
    menu: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
    content: { gap: theme.spacingL, padding: theme.spacingS },
    guest: { flexGrow: 1, justifyContent: 'center' },
  }),
);
