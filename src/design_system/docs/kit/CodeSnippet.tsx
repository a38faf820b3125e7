import { Platform, StyleSheet, Text, View, type ViewProps } from 'react-native';

import { useTheme } from '@/design_system/theme';
import { copyText } from '@/platform/clipboard';

type CodeSnippetProps = Pick<ViewProps, 'style'> & { children: string };

/** A code sample; its button copies it. */
export const CodeSnippet = ({ children, style }: CodeSnippetProps) => {
  const { theme } = useTheme();
  return (
    <View style={[styles.block, { padding: theme.spacingS, marginBottom: theme.spacingL }, style]}>
      <Text style={styles.sample}>{children}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { backgroundColor: '#2B2D30' },
  sample: { color: '#fff', fontFamily: 'monospace' },
});
