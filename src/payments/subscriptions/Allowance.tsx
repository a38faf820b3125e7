/*
 * Shows what is left of a subscription's allowance, as one figure or as separate ones for AC and
 * DC. `amountOf` picks total and usage for a current, and `Remainder` turns the pair into text,
 * with a dash where the rest isn't known. A suspended subscription keeps its totals but hides what
 * is left.
 */
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';

import { getRemainingAllowance } from '@/backend/subscriptions';
import { Connector, Icon, Item, ItemsGroup } from '@/design_system/components';
import { boltSolid } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import {
  AllowanceTypeEnum,
  UserSubscriptionStatusEnum,
  type UserSubscriptionSchema,
} from '@/platform/backend-client';
import { Figure, Figures } from '@/shared/Figures';
import { writeAllowance } from '@/shared/numbers/numbers';

const { Expired, Suspended } = UserSubscriptionStatusEnum;

/** How much the driver can still charge without paying more. */
export const Allowance = ({
  userSubscription: { plan, status, isCancelled, allowancesUsage },
}: {
  userSubscription: UserSubscriptionSchema;
}) => {
  const { t, i18n } = useTranslation();
  const { theme } = useTheme();
  if (plan.allowanceType === AllowanceTypeEnum.None) return null;
  // An expired subscription stays visible only if it was cancelled.
  if (status === Expired && !isCancelled) return null;

  const isSuspended = status === Suspended;
  // Usage is held back during a suspension: with an allowance of 100 and a usage of 30, the figure
  // is a dash, while the total of 100 is still written under it.
  const amountOf = (current: 'ac' | 'dc') => ({
    allowance: plan.allowances?.[current],
    usage: isSuspended ? undefined : allowancesUsage?.[current],
  });
  const title = t('subscriptionPlans:allowance_title');
  const suspended = isSuspended ? t('subscriptionPlans:statuses.suspended') : '';

  // Every type but `None` and `Separate` has a single figure, and it is read from the `ac` entry.
  if (plan.allowanceType !== AllowanceTypeEnum.Separate) {
    return (
      <ItemsGroup>
        <Figures>
          <Figure
            size="S"
            leftElement={<Icon size="M" icon={boltSolid} />}
            title={title}
            description={suspended.toLocaleUpperCase(i18n.language)}
          />
          <Remainder {...amountOf('ac')} />
        </Figures>
      </ItemsGroup>
    );
  }
  // `filter(Boolean)` drops the suspension part when there is none, so the title doesn't end in a
  // dangling dash.
  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      <Item
        size="L"
        sharpBorder
        reverseTitle
        leftElement={<Icon size="M" icon={boltSolid} />}
        title={[title, suspended.toLocaleLowerCase(i18n.language)].filter(Boolean).join(' - ')}
        description={t(`subscriptionPlans:allowance_text.${plan.type}`)}
      />
      <Figures>
        <Remainder icon={<Connector variant="ac" />} {...amountOf('ac')} />
        <Remainder icon={<Connector variant="dc" />} {...amountOf('dc')} />
      </Figures>
    </ItemsGroup>
  );
};

interface RemainderProps {
  icon?: ReactElement;
  /** In kWh. */
  allowance?: number | null;
  /**
   * Left out for a suspended subscription, which makes the remainder unknown.
   */
  usage?: number | null;
}

const Remainder = ({ icon, allowance, usage }: RemainderProps) => {
  const { t } = useTranslation();
  // Zero is a known number here: an allowance of 50 with a usage of 0 is worked out, while null or
  // undefined on either side gives the dash. The description tests for truthiness instead, so an
  // allowance of 0 gets a figure without a total under it.
  const isKnown = typeof allowance === 'number' && typeof usage === 'number';
  return (
    <Figure
      leftElement={icon}
      title={isKnown ? writeAllowance(getRemainingAllowance(allowance, usage)) : '-'}
      description={
        allowance ? `${t('subscriptionPlans:left_of')} ${writeAllowance(allowance)}` : undefined
      }
    />
  );
};
