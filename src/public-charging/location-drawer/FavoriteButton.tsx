import { useTranslation } from 'react-i18next';

import { ButtonIcon } from '@/design_system/components';
import { heart, heartSolid } from '@/design_system/icons';
import type { Identifier } from '@/platform/backend-client';
import { useFavoriteToggle } from '@/public-charging/favourites/useFavoriteToggle';
import { DecidedButton } from '@/shared/DecidedButton';

interface FavoriteButtonProps {
  locationId: Identifier;
  /** Without it the heart stands alone. */
  hasText: boolean;
}

export const FavoriteButton = ({ locationId, hasText }: FavoriteButtonProps) => {
  const { t } = useTranslation();
  const { decision, isFavorite, isDisabled, toggleFavorite } = useFavoriteToggle();
  const isMarked = isFavorite(locationId);
  const icon = isMarked ? heartSolid : heart;
  const text = isMarked ? t('location:added-to-favorites') : t('location:add-to-favorites');
  const toggle = () => void toggleFavorite(locationId, isMarked);
  if (!hasText) {
    return (
      <ButtonIcon
        size="L"
        icon={icon}
        accessibilityLabel={decision.isError ? t('common:generic-error.retry-button') : text}
        disabled={isDisabled || decision.isLoading}
        onPress={decision.isError ? decision.refetch : toggle}
      />
    );
  }
  return (
    <DecidedButton
      decision={decision}
      type="secondary"
      leftIcon={icon}
      disabled={isDisabled}
      onPress={toggle}
    >
      {text}
    </DecidedButton>
  );
};
