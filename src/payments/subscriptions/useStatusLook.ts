/*
 * Translates a subscription's status into an icon and a colour. The table holds names of theme
 * colours, which the hook resolves on rendering, so the result follows the current theme.
 */
import { getToldStatus } from '@/backend/subscriptions';
import {
  circleCheckSolid,
  circleXmarkSolid,
  triangleExclamationSolid,
} from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { UserSubscriptionStatusEnum, type UserSubscriptionSchema } from '@/platform/backend-client';

/**
 * Serves the three statuses of a plan that gives no service, and whatever the table doesn't list.
 */
const ended = { icon: circleXmarkSolid, color: 'colorDanger' } as const;

const looks = {
  [UserSubscriptionStatusEnum.Active]: { icon: circleCheckSolid, color: 'colorSuccess' },
  [UserSubscriptionStatusEnum.Pending]: { icon: triangleExclamationSolid, color: 'colorWarning' },
  [UserSubscriptionStatusEnum.Expired]: ended,
  [UserSubscriptionStatusEnum.Cancelled]: ended,
  [UserSubscriptionStatusEnum.Suspended]: ended,
} as const;

/** The icon of a subscription's status, and the colour of all that shows it. */
export function useStatusLook(userSubscription?: UserSubscriptionSchema | null) {
  const { theme } = useTheme();
  const status = userSubscription && getToldStatus(userSubscription);
  // The cast only satisfies the type: without a subscription the status is null or undefined,
  // finds no entry and gets the look of an ended plan.
  const { icon, color } = looks[status as UserSubscriptionStatusEnum] ?? ended;
  return { icon, color: theme[color] };
}
