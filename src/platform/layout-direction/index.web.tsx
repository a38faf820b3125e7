import { StyleSheet, View, type ViewProps } from 'react-native';

import { restart } from '../restart';
import type { LayoutDirectionRoot as Root } from './types';

// Styles of start and end follow the nearest view that names a direction, not the document.
const direction = { dir: restart.isRightToLeft() ? 'rtl' : 'ltr' } as ViewProps;

export const LayoutDirectionRoot: Root = ({ children }) => (
  <View {...direction} style={styles.root}>
    {/* As on phones, "290.00 EUR / year" has the direction of its words, not of its amount. */}
    <style>{'[dir=auto] { unicode-bidi: plaintext }'}</style>
    {children}
  </View>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
