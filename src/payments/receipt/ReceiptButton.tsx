/*
 * A text button that fetches and opens the receipt behind its URL. Press handler and loading state
 * come from the same `useReceipt` call, so the button shows the progress of what it started.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { fileArrowDown } from '@/design_system/icons';
import { useReceipt } from '@/shared/useDownload';

/** Brings the receipt of a row, and opens it. */
export const ReceiptButton = ({ url }: { url: string }) => {
  const { t } = useTranslation();
  const { openReceipt, isLoading } = useReceipt(url);
  return (
    <Button
      type="text"
      size="M"
      rightIcon={fileArrowDown}
      isLoading={isLoading}
      onPress={openReceipt}
    >
      {t('wallet:receipt-button')}
    </Button>
  );
};
