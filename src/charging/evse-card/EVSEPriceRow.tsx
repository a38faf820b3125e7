import { useTranslation } from 'react-i18next';

import { Button, Icon, Item } from '@/design_system/components';
import { rtlChevronIcon, tagSolid } from '@/design_system/icons';
import type { EVSESchema } from '@/platform/backend-client';

import { useEVSEPrice } from './useEVSEPrice';

interface EVSEPriceRowProps {
  evse: EVSESchema;
  isLoading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

export const EVSEPriceRow = ({ evse, isLoading, disabled, onPress }: EVSEPriceRowProps) => {
  const { t } = useTranslation();
  const { formatTariffPrice } = useEVSEPrice();
  const label = t('location:button-show');
  return (
    <Item
      size="S"
      sharpBorder
      leftElement={<Icon icon={tagSolid} />}
      title={formatTariffPrice(evse.tariffId)}
      rightElement={
        <Button
          size="M"
          rightIcon={rtlChevronIcon}
          // A list of charging points has many of them.
          accessibilityLabel={`${label} ${evse.identifier}`}
          {...{ isLoading, disabled, onPress }}
        >
          {label}
        </Button>
      }
    />
  );
};
