/*
 * Shows a string as code on a dark block that scrolls sideways, with a button over its corner. The
 * string drawn is the one copied, so both stay alike.
 */
import { ScrollView, StyleSheet, Text, View, type ViewProps } from 'react-native';

import { ButtonIcon } from '@/design_system/components';
import { copy } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { copyText } from '@/platform/clipboard';

type CodeSnippetProps = Pick<ViewProps, 'style'> & { children: string };

/** A code sample, and a button that copies it. */
export const CodeSnippet = ({ children, style }: CodeSnippetProps) => {
  const { theme } = useTheme();
  // `void` drops the result of copyText, so the press doesn't wait for it.
  const copyToClipboard = () => void copyText(children);
  return (
    <View
      {...leftToRight}
      style={[
        styles.block,
        { paddingVertical: theme.spacingS, marginBottom: theme.spacingL },
        style,
      ]}
    >
      <ButtonIcon
        icon={copy}
        accessibilityLabel="Copy"
        onPress={copyToClipboard}
        style={styles.copyButton}
      />
      <ScrollView horizontal contentContainerStyle={{ paddingHorizontal: theme.spacingS }}>
        <Text style={styles.sample}>{children}</Text>
      </ScrollView>
    </View>
  );
};

// Code runs from left to right in every language.
const leftToRight = { dir: 'ltr' } as ViewProps;

/**
 * Holds what doesn't depend on the theme; spacing is added in the component. The zIndex keeps the
 * button above the later ScrollView, where it can still be pressed.
 */
const styles = StyleSheet.create({
  block: { position: 'relative', backgroundColor: '#2B2D30' },
  copyButton: { position: 'absolute', top: 6, right: 6, zIndex: 2 },
  sample: { color: '#fff', fontFamily: 'monospace' },
});
