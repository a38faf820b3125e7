/*
 * Draws one tag of the list as a group of rows: a title row with a bin button beside it, then rows
 * for status, payment and end date. Nothing is changed or removed here: a press on the title opens
 * the edit screen, and the bin hands the id to the parent, which owns the confirmation and the
 * request. The detail rows look up the payment method by its id in the driver's own list and leave
 * the wording to getRfIdPaymentLabel.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useGetPaymentMethodsQuery } from '@/backend/payments';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { ButtonIcon, Icon, Item, ItemsGroup, Typography } from '@/design_system/components';
import {
  calendar,
  circleSolid,
  creditCard,
  rtlChevronIcon,
  tagSolid,
  trash,
} from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import { IdTagTypeEnum, type RfidCardSchema } from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';

import { getRfIdPaymentLabel } from './getRfIdPaymentLabel';

/**
 * Keyed by the status that the tag carries. `as const` keeps each colour a literal type, so that
 * it can index the theme. A status without an entry here gets no row.
 */
const statuses = {
  active: { label: 'rfids:status-active', color: 'colorSuccess' },
  disabled: { label: 'rfids:status-disabled', color: 'colorInfo' },
  expired: { label: 'rfids:status-expired', color: 'colorDanger' },
  suspended: { label: 'rfids:status-suspended', color: 'colorWarning' },
} as const;

interface RfIdItemProps {
  rfId: RfidCardSchema;
  /**
   * Should keep its identity between renders, or `memo` on the item spares no work.
   */
  onSelectToDelete: (id: number) => void;
}

/** A card or a car, and the ways to change and to remove it. */
export const RfIdItem = memo(function RfIdItem({ rfId, onSelectToDelete }: RfIdItemProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  // `||` also passes over empty texts: a name of '' with the vid 'AB1' shows 'AB1', and with
  // neither of them the id 7 shows '7'.
  const { id, type } = rfId;
  // Who has left the set-up half-way finds a card or a car without a name.
  const name = rfId.name || rfId.vid || String(id);

  // The cast is for the compiler alone; at run time the type goes on just as the tag has it.
  const edit = () => navigate(ScreenName.EditRfIdTag, { id, tagType: type as IdTagTypeEnum });

  return (
    <ItemsGroup rowGap={styles.rows.rowGap} style={styles.item}>
      <View style={styles.line}>
        <Item
          sharpBorder
          size="L"
          leftElement={<Icon size="M" icon={tagSolid} />}
          title={name}
          description={type === IdTagTypeEnum.MacAddress ? String(id) : undefined}
          rightElement={<Icon size="M" icon={rtlChevronIcon} />}
          onPress={edit}
          style={styles.title}
        />
        <ButtonIcon
          size="L"
          icon={trash}
          accessibilityLabel={`${t('rfids:delete-button')}: ${name}`}
          onPress={() => onSelectToDelete(id)}
          style={styles.trash}
        />
      </View>
      <Details rfId={rfId} />
    </ItemsGroup>
  );
});

const Details = ({ rfId: { status, payment_method, expire_at } }: { rfId: RfidCardSchema }) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatDate } = useDateTimeFormat();
  // Until the methods are there `method` stays undefined, and the label has only the id to go by.
  const { currentData: methods } = useGetPaymentMethodsQuery(undefined, useIfSignedIn());
  const method = methods?.find(({ id }) => id === payment_method);
  // The cast hides that the lookup can miss, which is why `look` is tested before its row is
  // drawn.
  const look = statuses[status as keyof typeof statuses];

  return (
    <>
      {look && (
        <Item
          sharpBorder
          leftElement={<Icon size="M" icon={circleSolid} iconColor={theme[look.color]} />}
          description={t(look.label)}
        />
      )}
      <Item
        sharpBorder
        leftElement={<Icon size="M" icon={creditCard} />}
        description={getRfIdPaymentLabel(payment_method, method, t)}
      />
      {!!expire_at && (
        <Item
          sharpBorder
          leftElement={<Icon size="M" icon={calendar} />}
          description={t('subscriptionPlans:end_date_label.cancelled')}
          rightElement={<Typography bold>{formatDate(expire_at)}</Typography>}
        />
      )}
    </>
  );
};

/**
 * In a line, `title` grows into the width that the bin's 56 and the gap leave.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    rows: { rowGap: theme.spacingItemsGroup },
    item: { marginBottom: theme.spacingXS },
    line: { flexDirection: 'row', gap: theme.spacingItemsGroup },
    title: { flex: 1 },
    trash: { height: 'auto', width: 56, borderRadius: 0 },
  }),
);
