import { Icon, Item, type IconSource, type ItemProps } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';

type MenuItemProps = Pick<IconSource, 'icon' | 'externalSVG'> &
  Pick<ItemProps, 'size' | 'title' | 'description' | 'onPress' | 'sharpBorder'>;

/** A row that leads to a section; a large one shows a value and beneath it what that is. */
export const MenuItem = ({ icon, externalSVG, ...props }: MenuItemProps) => (
  <Item
    {...props}
    reverseTitle
    leftElement={icon && <Icon icon={icon} externalSVG={externalSVG} size="M" />}
    rightElement={<Icon icon={rtlChevronIcon} />}
  />
);
