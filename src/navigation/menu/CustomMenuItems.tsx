/*
 * Lists the links that come with the app's content as rows of the menu. Entries with neither text
 * nor address are left out. A press first looks for an embedded page with that address and
 * otherwise hands the address to openURL.
 */
import { useTranslation } from 'react-i18next';

import { ItemsGroup, useToast } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import type { CustomMenuItemSchema } from '@/platform/backend-client';
import { openURL } from '@/shared/openURL';

import { MenuItem } from './MenuItem';
import { useNoTriggerEmbeddedApp } from './useNoTriggerEmbeddedApp';

/** The operator's own links. */
export const CustomMenuItems = ({ items }: { items: CustomMenuItemSchema[] }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { showErrorToast } = useToast();
  const { openNoTriggerEmbeddedApp } = useNoTriggerEmbeddedApp();

  const open = async (url: string) => {
    try {
      // False means that no embedded page has this address. True also covers a menu closed during
      // the wait, and then nothing more may open.
      if (!(await openNoTriggerEmbeddedApp(url))) await openURL(url);
    } catch {
      showErrorToast(t('common:generic-error.message'));
    }
  };

  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      {items
        .filter(({ text, url }) => text || url)
        .map(({ id, text, url }) => (
          <MenuItem
            key={id}
            sharpBorder
            description={text ?? undefined}
            onPress={() => open(url ?? '')}
          />
        ))}
    </ItemsGroup>
  );
};
