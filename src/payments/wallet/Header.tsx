/*
 * Shows the current balance above the history, with ways to top it up by hand or automatically.
 * The balance is read here by a hook, while the parent decides through the props which parts
 * appear and which package is active. The two buttons only navigate; buying and switching happen
 * on the screens they open.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { sumUp } from '@/backend/wallet';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { Alert, Button, Icon, Item, ItemsGroup, Typography } from '@/design_system/components';
import { coins, plus, rtlChevronIcon } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import type { TopUpPackageSchema } from '@/platform/backend-client';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

import { TimeLimitedVoucherContainer } from './TimeLimitedVoucherContainer';
import { useUserBalance } from './useUserBalance';

interface HeaderProps {
  /**
   * Governs only the button beside the balance, which itself is shown in either case.
   */
  isTopUpEnabled: boolean;
  /**
   * Governs both the row about automatic top-up and the alert that suggests it. The alert also
   * needs the package to be missing, so it goes away once one is active.
   */
  isAutoTopUpEnabled: boolean;
  /** What a low balance buys. */
  topUpPackage?: TopUpPackageSchema | null;
  /** More may come above the history. */
  isWaiting: boolean;
}

/** What the driver has, and how it gets more. */
export const Header = ({
  isTopUpEnabled,
  isAutoTopUpEnabled,
  topUpPackage,
  isWaiting,
}: HeaderProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  // Can be undefined: the row then keeps its icon and label and has no title, so the header is
  // drawn without waiting for it.
  const balance = useUserBalance();

  // A package decides three things together: a success colour instead of a danger one, its sum in
  // its own currency instead of the 'off' text, and no alert. Null and undefined both count as
  // off. The heading of the history comes last, directly above the entries, and is held back while
  // isWaiting so that it doesn't stand over a list that may still be pushed down.
  return (
    <View style={styles.header}>
      <ItemsGroup rowGap={theme.spacingItemsGroup}>
        <Item
          size="L"
          sharpBorder
          testID="CurrentBalanceSection"
          leftElement={<Icon icon={coins} />}
          title={balance?.formattedAmount}
          description={t('wallet:balance-label')}
          rightElement={
            isTopUpEnabled && (
              <Button
                size="M"
                leftIcon={plus}
                testID="AddTopUpButton"
                onPress={() => navigate(ScreenName.TopUpBalance)}
              >
                {t('top-up-package:top_up_button')}
              </Button>
            )
          }
        />
        {isAutoTopUpEnabled && (
          <Item
            size="L"
            sharpBorder
            testID="AutoTopUpSection"
            leftElement={
              <Icon
                icon={coins}
                iconColor={topUpPackage ? theme.colorSuccess : theme.colorDanger}
              />
            }
            title={
              topUpPackage
                ? formatFieldPrice(sumUp(topUpPackage), topUpPackage.currency)
                : t('top-up-package:auto_top_up_off')
            }
            description={t('top-up-package:title_auto')}
            rightElement={
              <Button
                type="text"
                size="M"
                rightIcon={rtlChevronIcon}
                onPress={() => navigate(ScreenName.AutoTopUp)}
              >
                {t('top-up-package:settings_button')}
              </Button>
            }
          />
        )}
      </ItemsGroup>
      {isAutoTopUpEnabled && !topUpPackage && (
        <Alert title={t('top-up-package:enable_auto_top_up')} />
      )}
      <TimeLimitedVoucherContainer />
      {!isWaiting && <Typography type="h1">{t('wallet:history-title')}</Typography>}
    </View>
  );
};

/**
 * The gap separates only the header's own parts, so the padding is needed to keep the same
 * distance to what follows it.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({ header: { gap: theme.spacingS, paddingBottom: theme.spacingS } }),
);
