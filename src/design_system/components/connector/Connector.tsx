import { Icon, type IconCustomSVGProps, type IconProps } from '@/design_system/components/Icon';

import { connectorIconsMap, type ConnectorVariant } from './connectorIconsMap';

type ConnectorProps = Omit<IconProps, 'icon' | 'customSVG' | 'externalSVG' | 'size'> & {
  variant?: ConnectorVariant;
  size?: 'S' | 'M' | 'L';
};

const drawings: Partial<Record<string, IconCustomSVGProps>> = connectorIconsMap;

/** The face of a plug. A plug that has no drawing takes no room. */
export const Connector = ({ variant = 'schuko', ...rest }: ConnectorProps) => (
  <Icon {...rest} customSVG={drawings[variant]} />
);
