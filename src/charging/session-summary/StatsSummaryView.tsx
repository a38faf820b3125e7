/*
 * Lists the times and figures of a charge as rows of header and text, in a fixed order. Each entry
 * is either a finished row or a falsy value, and the falsy ones are taken out before TableList
 * gets them.
 */
import { useTranslation } from 'react-i18next';

import { TableList } from '@/design_system/components';
import type { ChargingSessionSchema } from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { isNumber } from '@/shared/numbers/numbers';
import { useNumberFormatters } from '@/shared/numbers/useNumberFormatters';

type StatsSummaryViewProps = Pick<
  ChargingSessionSchema,
  'startedAt' | 'stoppedAt' | 'duration' | 'energy' | 'powerAvg' | 'idlePeriod'
>;

/** The figures of the charge, as far as the backend knows them. */
export const StatsSummaryView = ({
  startedAt,
  stoppedAt,
  duration,
  energy,
  powerAvg,
  idlePeriod,
}: StatsSummaryViewProps) => {
  const { t } = useTranslation();
  const { formatDateTime } = useDateTimeFormat();
  const { formatEnergy, formatPower, formatSeconds } = useNumberFormatters();
  // The figures are tested with isNumber, as a plain truth test would drop a duration or an idle
  // period of 0. The dates need no more than a truth test.
  const rows = [
    startedAt && { header: t('session:summary.start'), text: formatDateTime(startedAt) },
    stoppedAt && {
      header: t('personal-charging:session-summary.finish'),
      text: formatDateTime(stoppedAt),
    },
    isNumber(duration) && {
      header: t('session:summary.duration-charge'),
      text: formatSeconds(duration),
    },
    isNumber(energy) && { header: t('session:summary.energy'), text: formatEnergy(energy) },
    isNumber(powerAvg) && { header: t('session:summary.avg-power'), text: formatPower(powerAvg) },
    isNumber(idlePeriod) && {
      header: t('session:summary.state-periods.idle'),
      text: formatSeconds(idlePeriod),
    },
  ];
  // With only startedAt and energy known, four of the six entries fall out and two rows remain.
  return <TableList rows={rows.filter((row) => !!row)} />;
};
