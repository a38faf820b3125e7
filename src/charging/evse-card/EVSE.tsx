import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useCanStartCharging } from '@/charging/rules';
import {
  ConnectorBox,
  Icon,
  Item,
  ItemsGroup,
  type ItemsGroupProps,
} from '@/design_system/components';
import { boltSolid } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import type { EVSESchema } from '@/platform/backend-client';
import { formatPower } from '@/shared/numbers/formatPower';

import { EVSEPriceRow } from './EVSEPriceRow';
import { EVSEStatusRow } from './EVSEStatusRow';

interface EVSEProps extends Omit<ItemsGroupProps, 'children'> {
  evse: EVSESchema;
  showStatus?: boolean;
  showPricing?: boolean;
  onPress?: () => void;
  /** Both are the button's: the card itself can be pressed all the same. */
  isLoading?: boolean;
  disabled?: boolean;
}

/** One charging point: its power, its plugs and, where wanted, how it stands and what it costs. */
export const EVSE = memo(function EVSE({
  evse,
  showStatus = false,
  showPricing = false,
  onPress,
  isLoading,
  disabled,
  ...rest
}: EVSEProps) {
  const { theme } = useTheme();
  return (
    <Pressable
      // For keys and screen readers the button of the price row is the one way in.
      accessible={!!onPress && !showPricing}
      tabIndex={onPress && !showPricing ? 0 : -1}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <ItemsGroup rowGap={theme.spacingItemsGroup} {...rest}>
        <PowerAndPlugs evse={evse} />
        {showStatus && <EVSEStatusRow evse={evse} />}
        {showPricing && <EVSEPriceRow {...{ evse, isLoading, disabled, onPress }} />}
      </ItemsGroup>
    </Pressable>
  );
});

const PowerAndPlugs = ({ evse }: { evse: EVSESchema }) => {
  const themed = useStyles();
  const isUsable = useCanStartCharging(evse);
  const { connectors, currentType, identifier, maxPower } = evse;
  const isAlone = connectors.length === 1;
  const plugs = connectors.map(({ icon, name, status }, index) => (
    <ConnectorBox
      key={`${name} ${status} ${index}`}
      size="L"
      sharpBorder
      title={name ?? ''}
      connectorVariant={icon ?? undefined}
      active={isUsable}
      style={styles.share}
    />
  ));
  const power = (
    <Item
      size="L"
      reverseTitle
      sharpBorder
      title={maxPower == null ? '' : formatPower(maxPower, currentType)}
      description={`ID: ${identifier}`}
      leftElement={<Icon size="M" icon={boltSolid} />}
      style={isAlone && styles.share}
    />
  );
  if (isAlone) {
    return (
      <View style={themed.row}>
        {power}
        {plugs}
      </View>
    );
  }
  return (
    <>
      {power}
      <View style={themed.row}>{plugs}</View>
    </>
  );
};

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  share: { flex: 1, width: 'auto' },
});

const useStyles = themedStyles((theme) =>
  StyleSheet.create({ row: { flexDirection: 'row', gap: theme.spacingItemsGroup } }),
);
