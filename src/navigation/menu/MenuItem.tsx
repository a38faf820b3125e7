import { Icon, Item } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/components/chevron';
import type { ItemProps } from '@/design_system/components/item/Item';
import type { IconDefinition } from '@/design_system/icons/types';

type MenuItemProps = Pick<
  ItemProps,
  'size' | 'title' | 'description' | 'onPress' | 'sharpBorder'
> & {
  icon?: IconDefinition;
};

/** A row that leads to a section; a large one shows a value and beneath it what that is. */
export const MenuItem = ({ icon, ...props }: MenuItemProps) => (
  <Item
    {...props}
    reverseTitle
    leftElement={icon && <Icon icon={icon} size="M" />}
    rightElement={<Icon icon={rtlChevronIcon} />}
  />
);
