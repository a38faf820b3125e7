import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { circleInfo } from '@/design_system/icons';

export const InfoButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Button type="text" size="M" rightIcon={circleInfo} onPress={onPress}>
      {t('location:button-info')}
    </Button>
  );
};
