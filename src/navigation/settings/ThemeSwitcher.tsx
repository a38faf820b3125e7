/*
 * Lets the driver pick the system, light or dark theme from a dropdown, or renders nothing where
 * there is no choice. The value shown comes from the store, and a new pick goes out through
 * useThemeChange.
 */
import { useTranslation } from 'react-i18next';

import { selectChosenTheme } from '@/core/settings/settingsSlice';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import { THEME_SYSTEM_VARIANT, themeConfiguration } from '@/core/theme/themeConfiguration';
import { useThemeChange } from '@/core/theme/useThemeChange';
import { ThemeEnum } from '@/platform/backend-client';
import { Dropdown } from '@/shared/Dropdown';

/**
 * The empty defaults let Object.keys run where a set is left out: with dark missing, its count is
 * 0 and hasBothThemes is false.
 */
const { light = {}, dark = {} } = themeConfiguration;
const hasBothThemes = [light, dark].every((colours) => Object.keys(colours).length > 0);

/** Shows itself where the operator has colours for light and dark, and lets drivers choose. */
export const ThemeSwitcher = () => {
  const { t } = useTranslation();
  const theme = useAppSelector(selectChosenTheme);
  const { handleThemeChange } = useThemeChange();
  const { theme: policy } = useSettings();
  // Stands after the hooks, as React needs the same ones called on each render.
  if (!hasBothThemes || policy !== ThemeEnum.USERSELECTED) return null;

  return (
    <Dropdown
      label={t('settings:theme')}
      items={[
        { label: t('settings:themes.system'), value: THEME_SYSTEM_VARIANT },
        { label: t('settings:themes.light'), value: ThemeEnum.LIGHT },
        { label: t('settings:themes.dark'), value: ThemeEnum.DARK },
      ]}
      value={theme}
      onChangeValue={handleThemeChange}
    />
  );
};
