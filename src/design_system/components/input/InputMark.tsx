import { StyleSheet } from 'react-native';

import { Icon } from '@/design_system/components/icon';
import { check, type IconDefinition } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

/** The field's own icon, or a tick for a valid text. */
export const InputMark = ({ icon }: { icon?: IconDefinition }) => {
  const { theme } = useTheme();
  if (icon) return <Icon size="M" icon={icon} style={[styles.mark, styles.icon]} />;
  return <Icon icon={check} iconColor={theme.colorSuccess} style={[styles.mark, styles.tick]} />;
};

const styles = StyleSheet.create({
  // Presses go to the text field.
  mark: { position: 'absolute', end: 8, pointerEvents: 'none' },
  icon: { top: 6 },
  tick: { top: 12 },
});
