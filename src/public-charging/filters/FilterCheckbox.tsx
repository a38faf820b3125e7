import { Checkbox, Connector, Item, type ConnectorVariant } from '@/design_system/components';

import { CheckboxArea } from './CheckboxArea';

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
