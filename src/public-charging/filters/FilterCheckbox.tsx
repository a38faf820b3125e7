import { Pressable, type PressableProps } from 'react-native';

import { Checkbox, Connector, Item, type ConnectorVariant } from '@/design_system/components';

interface FilterCheckboxProps {
  title: string;
  variant: ConnectorVariant;
  checked: boolean;
  onPress: () => void;
}

export const FilterCheckbox = ({ title, variant, checked, onPress }: FilterCheckboxProps) => (
  <CheckboxArea onPress={onPress}>
    <Item
      sharpBorder
      title={title}
      leftElement={<Connector variant={variant} size="M" />}
      rightElement={<Checkbox aria-label={title} checked={checked} onPress={onPress} />}
    />
  </CheckboxArea>
);

/** Takes the thumb that misses a checkbox. Keys and screen readers have the checkbox itself. */
export const CheckboxArea = (props: Pick<PressableProps, 'onPress' | 'style' | 'children'>) => (
  <Pressable {...props} accessible={false} tabIndex={-1} />
);
