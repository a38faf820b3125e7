/*
 * Draws the power of a charge over time, with the same points going to the time formatting and to
 * the chart.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import { useChartTime } from '@/charging/prices-prognosis/useChartTime';
import { ChargeSessionChart } from '@/design_system/components';
import type { PowerHistorySchema } from '@/platform/backend-client';

import { getPowerPoints } from './getPowerPoints';

/** How much power the car has taken over the time of the charge. */
export const PowerHistoryChart = ({ powerHistory }: { powerHistory: PowerHistorySchema[] }) => {
  const { t } = useTranslation();
  // getPowerPoints builds a new array on each call; the memo keeps the same one until powerHistory
  // itself is replaced.
  const points = useMemo(() => getPowerPoints(powerHistory), [powerHistory]);
  const formattedTime = useChartTime(points);
  return (
    <ChargeSessionChart
      type="public"
      metrics={t('units:kw-static')}
      powerHistory={points}
      formattedTime={formattedTime}
    />
  );
};
