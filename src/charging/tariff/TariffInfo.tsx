/*
 * Shows the operator's further words on a tariff, either in place or in a modal. The tariff's id
 * goes to useTariffInfo, which supplies the text, the link and the way to open it. Text and link
 * are independent, so either can appear without the other.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { useTariffInfo } from '@/charging/rules';
import { Button, Modal } from '@/design_system/components';
import { rtlChevronIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import type { Identifier } from '@/platform/backend-client';
import { HtmlRenderer } from '@/shared/HtmlRenderer';

interface TariffInfoProps {
  /**
   * May be absent, and is then passed on to useTariffInfo as it is.
   */
  evseTariffId?: Identifier | null;
  /** Makes the way to more the main action. */
  isLearnMoreButton?: boolean;
}

/** What the operator says about a tariff beside its prices. */
export const TariffInfo = ({ evseTariffId, isLearnMoreButton = false }: TariffInfoProps) => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { additionalInformation, learnMoreUrl, navigateToExternalPage } =
    useTariffInfo(evseTariffId);
  // With neither a text nor a link, only an empty View is left.
  return (
    <View style={{ gap: theme.spacingS }}>
      {!!additionalInformation && <HtmlRenderer source={{ html: additionalInformation }} />}
      {!!learnMoreUrl && (
        <Button
          type={isLearnMoreButton ? 'primary' : 'text'}
          size={isLearnMoreButton ? 'L' : 'M'}
          rightIcon={rtlChevronIcon}
          onPress={navigateToExternalPage}
        >
          {t('message:learn-more')}
        </Button>
      )}
    </View>
  );
};

interface TariffInfoModalProps {
  isVisible: boolean;
  evseTariffId?: Identifier | null;
  onClose: () => void;
}

/**
 * Holds no state of its own: closing and a press on the backdrop both call onClose, and the owner
 * then has to change isVisible. The link is the main action here.
 */
export const TariffInfoModal = ({ isVisible, evseTariffId, onClose }: TariffInfoModalProps) => {
  const { t } = useTranslation();
  return (
    <Modal
      isVisible={isVisible}
      onClose={onClose}
      onBackdropPress={onClose}
      aria-label={t('session:start.pricing.additional-information')}
    >
      <TariffInfo evseTariffId={evseTariffId} isLearnMoreButton />
    </Modal>
  );
};
