/*
 * Draws a select whose chosen day belongs to the parent: value comes in, and a choice goes out
 * through onChange. The component itself keeps just whether the list is open, which starts closed.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { Select } from '@/design_system/components';

interface DaySelectProps {
  days: { label: string; value: string }[];
  value: string;
  onChange: (day: string) => void;
}

/** Chooses the day whose prices are shown. */
export const DaySelect = ({ days, value, onChange }: DaySelectProps) => {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Select
      label={t('session:start.pricing.period-dropdown-date-label')}
      items={days}
      value={value}
      onChangeValue={onChange}
      open={isOpen}
      setOpen={setIsOpen}
      closeOnOutsideClick
    />
  );
};
