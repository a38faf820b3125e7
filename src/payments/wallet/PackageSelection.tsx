/*
 * Lists the packages on offer in one of two forms and hands the pressed one, as a whole, to the
 * caller. For the automatic top-up they form a radio group in which the selected one stays
 * checked; for a purchase they are rows with a button, and nothing stays chosen. Title and bonus
 * text are made once for both forms. It keeps no state: the selection belongs to the caller.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Alert, Button, Icon, Item, SelectBox, Typography } from '@/design_system/components';
import { coins } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import type { Identifier, TopUpPackageSchema } from '@/platform/backend-client';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

interface PackageSelectionProps {
  packages: TopUpPackageSchema[];
  /** To buy one now, or to have a low balance buy it. */
  packagesType: 'TopUp' | 'AutoTopUp';
  /** Of the one that a low balance buys. */
  selectedId?: Identifier;
  onPackageSelection: (chosen: TopUpPackageSchema) => void;
  testID?: string;
}

export const PackageSelection = ({
  packages,
  packagesType,
  selectedId,
  onPackageSelection,
  testID,
}: PackageSelectionProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const isAutomatic = packagesType === 'AutoTopUp';
  // Stands after the hooks, which have to run in the same order whether or not there are packages.
  if (!packages.length) return <Alert title={t('top-up-package:no_packages')} />;

  return (
    <View testID={testID} role={isAutomatic ? 'radiogroup' : undefined} style={styles.list}>
      <Typography type="h1">
        {isAutomatic ? t('top-up-package:description_auto') : t('top-up-package:description')}
      </Typography>
      {packages.map((offered) => {
        const { id, price, bonus, currency } = offered;
        const choose = () => onPackageSelection(offered);
        // The bonus goes through `Number` because a text such as '0.00' is truthy by itself: it
        // becomes 0 and gives no description, while '5.00' gives one.
        const texts = {
          title: formatFieldPrice(price, currency),
          description: Number(bonus)
            ? `${formatFieldPrice(bonus, currency)} ${t('top-up-package:bonus')}`
            : undefined,
        };
        // The check mark compares strictly, so `selectedId` has to have the same type as the
        // package's id: 7 and '7' don't match.
        if (isAutomatic) {
          return (
            <SelectBox
              key={id}
              {...texts}
              icon={coins}
              checked={id === selectedId}
              onPress={choose}
            />
          );
        }
        // Row and button call the same `choose`, so a press on either has the same result.
        return (
          <Item
            key={id}
            {...texts}
            size="L"
            reverseTitle
            // The whole row takes a finger; its button is what others find.
            accessibilityRole={undefined}
            accessible={false}
            tabIndex={-1}
            onPress={choose}
            leftElement={<Icon icon={coins} />}
            rightElement={
              <Button size="M" onPress={choose}>
                {t('top-up-package:choose_button')}
              </Button>
            }
          />
        );
      })}
    </View>
  );
};

const useStyles = themedStyles((theme) => StyleSheet.create({ list: { gap: theme.spacingXS } }));
