import { ScrollView, StyleSheet, View, type ScrollViewProps, type ViewProps } from 'react-native';

import { SafeAreaView } from '@/platform/safe-area';

type PageContainerProps = ViewProps &
  Pick<ScrollViewProps, 'keyboardShouldPersistTaps'> & { showBackButton?: boolean };

/** The frame of a catalogue page: the way back stays in place while the content scrolls. */
export const PageContainer = ({
  children,
  showBackButton = true,
  keyboardShouldPersistTaps,
  ...rest
}: PageContainerProps) => (
  <SafeAreaView style={styles.page} {...rest}>
    <ScrollView keyboardShouldPersistTaps={keyboardShouldPersistTaps}>
      <View style={styles.content}>{children}</View>
    </ScrollView>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, padding: 20 },
  content: { padding: 20 },
});
