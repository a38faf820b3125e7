import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Select } from '@/design_system/components';

import { PeriodValues } from './PeriodValues';

interface SelectPeriodProps {
  period: PeriodValues;
  setPeriod: (period: PeriodValues) => void;
}

export const SelectPeriod = ({ period, setPeriod }: SelectPeriodProps) => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Select<PeriodValues>
      label={t('sessions-history:period-label')}
      placeholder="Select Option"
      items={[
        { label: t('sessions-history:30-days'), value: PeriodValues.Last30Days },
        { label: t('sessions-history:60-days'), value: PeriodValues.Last60Days },
        { label: t('sessions-history:all-sessions'), value: PeriodValues.All },
      ]}
      value={period}
      onChangeValue={setPeriod}
      open={isOpen}
      setOpen={setIsOpen}
      closeOnOutsideClick
    />
  );
};
