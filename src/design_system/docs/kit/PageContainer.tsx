/*
 * Frames a page in a safe area, with the back button outside the ScrollView so that it doesn't
 * move with the content. A style among the other props replaces the page's flex and padding, as
 * they are spread after it.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View, type ScrollViewProps, type ViewProps } from 'react-native';

import { ButtonIcon } from '@/design_system/components';
import { rtlArrowLeftIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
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
    {showBackButton && <BackButton />}
    <ScrollView keyboardShouldPersistTaps={keyboardShouldPersistTaps}>
      <View style={styles.content}>{children}</View>
    </ScrollView>
  </SafeAreaView>
);

/**
 * Separate from the container, so navigation is asked for just when the button is shown.
 */
const BackButton = () => {
  const { theme } = useTheme();
  const { goBack } = useNavigation();
  return (
    <ButtonIcon
      icon={rtlArrowLeftIcon}
      accessibilityLabel="Back"
      onPress={goBack}
      style={{ marginStart: theme.spacingS, marginVertical: theme.spacingXS }}
    />
  );
};

/**
 * Both paddings add up: content starts 40 from the safe area's edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 20 },
  content: { padding: 20 },
});
