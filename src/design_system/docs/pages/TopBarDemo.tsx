/*
 * Renders the top bar as a real screen header, whose back button leaves the screen through the
 * navigator.
 */
import { useNavigation } from '@react-navigation/native';

import { ButtonIcon, Input, TopBar } from '@/design_system/components';
import { filterSolid, rtlArrowLeftIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { SafeAreaView } from '@/platform/safe-area';

/** A whole screen under a header that casts its shadow. */
export const TopBarDemo = () => {
  // The theme's background and shadow go on the safe-area view around the bar, so they also cover
  // the top inset.
  const { theme } = useTheme();
  // Needs a navigator above this screen, because useNavigation throws without one.
  const { goBack } = useNavigation();
  return (
    <SafeAreaView
      edges={['top']}
      style={[{ backgroundColor: theme.color1 }, theme.shadows.shadowSecondary]}
    >
      <TopBar
        filled
        leftElement={
          <ButtonIcon icon={rtlArrowLeftIcon} accessibilityLabel="Back" onPress={goBack} />
        }
        mainElement={<Input />}
        rightElement={<ButtonIcon icon={filterSolid} accessibilityLabel="Filter" />}
      />
    </SafeAreaView>
  );
};
