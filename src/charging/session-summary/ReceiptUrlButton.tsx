/*
 * Renders a button that downloads the receipt as a PDF, asks for it to be opened and shows the
 * loading state meanwhile.
 */
import { useTranslation } from 'react-i18next';

import { Button } from '@/design_system/components';
import { Extensions, useDownload } from '@/shared';

/** The last part of the path; what follows it is for the server. */
const getNameFromUrl = (url: string) => url.split(/[?#]/)[0]?.split('/').pop() || undefined;

export const ReceiptUrlButton = ({ receiptUrl }: { receiptUrl: string }) => {
  const { t } = useTranslation();
  const { fromUrl, isDownloading } = useDownload();
  // A URL ending in '/12.pdf?a=b' gives the name '12.pdf'; one ending in '/' gives undefined.
  const download = () =>
    fromUrl(receiptUrl, {
      extension: Extensions.PDF,
      fileName: getNameFromUrl(receiptUrl),
      openFile: true,
    });
  return (
    <Button isLoading={isDownloading} onPress={download}>
      {t('session:summary.receipt-button')}
    </Button>
  );
};
