import type { DrawerNavigationOptions } from '@react-navigation/drawer';
import { useTranslation } from 'react-i18next';

import { useTheme } from '@/design_system/theme';

/** The menu and the map's filters lie over their screens. Only buttons open them. */
export function useDrawerOptions(): DrawerNavigationOptions {
  const { t } = useTranslation();
  const { theme } = useTheme();
  return {
    drawerType: 'front',
    drawerStyle: { width: '85%' },
    swipeEnabled: false,
    overlayColor: theme.overlayBackgroundColor,
    overlayAccessibilityLabel: t('addPaymentMethod:cancel'),
  };
}
