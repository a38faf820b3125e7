/*
 * Shows a time in a row and, if the parent passes `onChange`, unfolds the system picker beneath
 * it. Only whether the picker is open is kept here; the time belongs to the parent. A picked date
 * is cut down to its time of day, and `getNextByString` makes a date of that again before it goes
 * up, so the day the picker works on never reaches the parent.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Item } from '@/design_system/components';
import { clock, plus, xmark } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { TimePicker as SystemTimePicker } from '@/platform/time-picker';
import { getNextByString, getTimeAsString, readTime } from '@/shared/dates/dates';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

interface TimePickerProps {
  dateTime: Date;
  /** Without it the time stands. */
  onChange?: (dateTime: Date) => void;
  style?: StyleProp<ViewStyle>;
}

/** A row with a time, which opens the phone's own picker. */
export const TimePicker = ({ dateTime, onChange, style }: TimePickerProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { formatTime } = useDateTimeFormat();
  // Stays as it is if `onChange` is taken away meanwhile, which is why the picker and
  // `aria-expanded` ask for both.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // A picker left open would otherwise still be there when the driver comes back to the screen.
  useScreenFocusEffect({ onBlur: close });

  const label = t('session:start.pricing.dynamic-optimised.end-time-label');
  return (
    <View style={style}>
      <Item
        title={`${label}: ${formatTime(getTimeAsString(dateTime))}`}
        aria-expanded={onChange && isOpen}
        onPress={onChange && (() => setIsOpen(!isOpen))}
        leftElement={<Icon icon={clock} size="M" />}
        rightElement={onChange && <Icon icon={isOpen ? xmark : plus} size="M" />}
      />
      {isOpen && onChange && (
        <SystemTimePicker
          // On a day that has every hour.
          value={readTime(getTimeAsString(dateTime))}
          onChange={(next) => onChange(getNextByString(getTimeAsString(next)))}
          onClose={close}
          textColor={theme.colorTextNormal}
          buttonColor={theme.colorPrimary}
          isDark={theme.theme === 'DARK'}
        />
      )}
    </View>
  );
};
