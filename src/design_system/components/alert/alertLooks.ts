/*
 * Maps each kind of message to its icon and to the names of two theme colours, one strong and one
 * for the ground.
 */
import {
  circleCheckSolid,
  circleInfoSolid,
  circleXmarkSolid,
  triangleExclamationSolid,
} from '@/design_system/icons';

/** Icon and colour tokens by the kind of a message. */
export const alertLooks = {
  info: { icon: circleInfoSolid, color: 'colorInfo', tint: 'colorInfo30' },
  success: { icon: circleCheckSolid, color: 'colorSuccess', tint: 'colorSuccess30' },
  warning: { icon: triangleExclamationSolid, color: 'colorWarning', tint: 'colorWarning30' },
  danger: { icon: circleXmarkSolid, color: 'colorDanger', tint: 'colorDanger30' },
} as const;

/**
 * Taken from the keys above, so a new entry there is at once an allowed type. `as const` keeps the
 * colour names literal, which lets them index the theme.
 */
export type AlertType = keyof typeof alertLooks;
