import { useTranslation } from 'react-i18next';

import { useDriverState } from '@/charging/rules';
import { circleCheckSolid, circleXmarkSolid } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import type { EVSESchema } from '@/platform/backend-client';

import { getEvseStatus } from './getEvseStatus';

const looks = {
  available: { color: 'colorSuccess', icon: circleCheckSolid },
  inUse: { color: 'colorDanger', icon: circleXmarkSolid },
  unknown: { color: 'colorTextMuted', icon: circleXmarkSolid },
} as const;

/** An EVSE's status in words, with its colour and its icon. */
export function useEVSEStatus(evse: EVSESchema) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { label, statusStyle } = getEvseStatus(evse, useDriverState());
  const { color, icon } = looks[statusStyle];
  return {
    status: { statusLabel: t(label), statusStyle },
    evseTextStyle: { color: theme[color] },
    evseStatusIcon: icon,
  };
}
