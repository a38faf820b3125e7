/*
 * Draws a text button with a chevron, only as wide as it needs to be and at the start of the line.
 * The caller's props come after the type and icon, so they can replace both.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button, type ButtonProps } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';

interface ChevronLinkProps extends Omit<ButtonProps, 'children' | 'style'> {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** A text that leads on, such as to a document. */
export const ChevronLink = ({ title, style, ...rest }: ChevronLinkProps) => (
  <View>
    <Button type="text" rightIcon={rtlChevronIcon} {...rest} style={[styles.link, style]}>
      {title}
    </Button>
  </View>
);

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
