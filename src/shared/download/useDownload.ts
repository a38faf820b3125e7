import { useState } from 'react';

import { useToast } from '@/design_system/components';
import { translateKey } from '@/translations';

import { downloadFileFromURL } from './downloadFileFromURL';
import type { DownloadOptions } from './getFileName';

/** Hands the user a file and says how it went. */
export function useDownload() {
  const { showSuccessToast, showErrorToast } = useToast();
  const [isDownloading, setIsDownloading] = useState(false);

  const fromUrl = async (url: string, options: DownloadOptions) => {
    setIsDownloading(true);
    try {
      await downloadFileFromURL(url, options);
      showSuccessToast(translateKey('downloads:file:success:downloaded'));
    } catch (error) {
      const message = error instanceof Error && error.message;
      showErrorToast(message || translateKey('downloads:file:error:unknown'));
    } finally {
      setIsDownloading(false);
    }
  };
  return { fromUrl, isDownloading };
}
