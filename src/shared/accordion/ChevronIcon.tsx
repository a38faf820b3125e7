import { Icon, type IconProps } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';
import { Animated, useAnimatedStyle, type SharedValue } from '@/platform/motion';

interface ChevronIconProps extends Pick<IconProps, 'size'> {
  /** From 0, closed, to 1, open. */
  progress: SharedValue<number>;
}

export const ChevronIcon = ({ progress, size = 'S' }: ChevronIconProps) => {
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * 90}deg` }] }));
  return (
    <Animated.View style={turn}>
      <Icon icon={rtlChevronIcon} size={size} />
    </Animated.View>
  );
};
