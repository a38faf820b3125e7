/*
 * Draws the small rows of the signed-in menu, each of which only navigates. History, favourites,
 * settings and terms are there for everyone, while vouchers, cards and autocharge depend on the
 * operator's settings. Cards and autocharge open the same screen through openCards and differ only
 * in the tag type they pass. The terms row leaves the choice of screen to useOpenTerms.
 */
import { useTranslation } from 'react-i18next';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import { ItemsGroup } from '@/design_system/components';
import {
  carBolt,
  chartBar,
  clipboardCheck,
  gear,
  heart,
  moneyCheck,
  nfcSignal,
} from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { IdTagTypeEnum } from '@/platform/backend-client';

import { MenuItem } from './MenuItem';
import { useOpenTerms } from './useOpenTerms';

/** The rows that lead to a section and nothing more. */
export const MenuSections = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigate } = useAppNavigation();
  // Undefined until the settings are there, which hides the three optional rows. The cards row has
  // an inverted flag, so it must check features itself: !undefined would otherwise show it too
  // early.
  const { features } = useSettings();
  const openTerms = useOpenTerms();

  // Without a tag type, params is undefined and the screen opens unfiltered; autocharge passes
  // MacAddress. With initial: false the target isn't taken for the stack's first screen, so the
  // stack's own initial route stays beneath it when the stack is first opened.
  const openCards = (tagType?: IdTagTypeEnum) =>
    navigate(ScreenName.RfIdStack, {
      screen: ScreenName.RfId,
      initial: false,
      // One list is enough: what lies over it goes.
      pop: true,
      params: tagType && { tagType },
    });

  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      <MenuItem
        sharpBorder
        icon={chartBar}
        description={t('menu:items.history')}
        onPress={() => navigate(ScreenName.ChargingHistoryStack)}
      />
      <MenuItem
        sharpBorder
        icon={heart}
        description={t('menu:items.favorites')}
        onPress={() => navigate(ScreenName.Favorites)}
      />
      {features?.vouchers?.isEnabled && (
        <MenuItem
          sharpBorder
          icon={moneyCheck}
          description={t('menu:items.redeem')}
          onPress={() => navigate(ScreenName.RedeemVoucher)}
        />
      )}
      {features && !features.rfids?.isHideCardsEnabled && (
        <MenuItem
          sharpBorder
          icon={nfcSignal}
          description={t('menu:items.rfidCards')}
          onPress={() => openCards()}
        />
      )}
      {features?.autoCharge?.isEnabled && (
        <MenuItem
          sharpBorder
          icon={carBolt}
          description={t('menu:items.autocharge')}
          onPress={() => openCards(IdTagTypeEnum.MacAddress)}
        />
      )}
      <MenuItem
        sharpBorder
        icon={gear}
        description={t('menu:items.settings')}
        onPress={() => navigate(ScreenName.Settings)}
      />
      <MenuItem
        sharpBorder
        icon={clipboardCheck}
        description={t('menu:items.terms')}
        onPress={openTerms}
      />
    </ItemsGroup>
  );
};
