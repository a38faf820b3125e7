/*
 * Fetches a link to the export from the backend, then downloads it as a dated YAML file and opens
 * it. The two steps run in turn, and one loading flag covers both.
 */
import { useLazyGetExportUrlQuery } from '@/backend/profile';
import { useToast } from '@/design_system/components';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { Extensions, useDownload } from '@/shared/useDownload';
import { translateKey } from '@/translations';

/** Hands the driver all that the operator knows of him, in a file. */
export function useExportUserData() {
  const { formatDate } = useDateTimeFormat();
  const { showErrorToast } = useToast();
  const [getExportUrl, { isFetching }] = useLazyGetExportUrlQuery();
  const { fromUrl, isDownloading } = useDownload();

  const handleExportData = async () => {
    const { data: url } = await getExportUrl();
    // Whatever the reason, a missing link ends here with a general message, before a download
    // starts.
    if (!url) return showErrorToast(translateKey('downloads:file.error.unknown'));
    await fromUrl(url, {
      extension: Extensions.YAML,
      fileName: `profile_${formatDate(new Date())}.yaml`,
      openFile: true,
    });
  };
  return { isLoading: isFetching || isDownloading, handleExportData };
}
