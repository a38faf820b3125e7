import { useTranslation } from 'react-i18next';
import type { ViewProps } from 'react-native';

import { TableList } from '@/design_system/components';
import type { WorkingHoursSchema } from '@/platform/backend-client';

interface WorkingHoursSectionProps extends ViewProps {
  workingHours: WorkingHoursSchema;
}

/** When a location is open, day by day. */
export const WorkingHoursSection = ({ workingHours, ...rest }: WorkingHoursSectionProps) => {
  const { t } = useTranslation();
  const rows = Object.entries(workingHours).map(([day, intervals]) => ({
    header: t(`location:working-hours.${day}`),
    text: intervals.length
      ? intervals.map(({ start, end }) => `${start} - ${end}`).join('\n')
      : t('location:working-hours.closed'),
  }));
  return <TableList {...rest} rows={rows} />;
};
