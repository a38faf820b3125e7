import { Platform } from 'react-native';

import { downloads } from '@/platform/download';
import { translateKey } from '@/translations';

import { getFileName, getHeader, type DownloadOptions } from './getFileName';
import { openURL } from './openURL';
import { checkWritePermission } from './writePermission';

/** Since version 10 Android lets every app write into the downloads. */
const needsPermission = () => Platform.OS === 'android' && Platform.Version < 29;

/** Fails with a text for the user, or without one. */
export async function downloadFileFromURL(url: string, options: DownloadOptions) {
  if (Platform.OS === 'ios') return openURL(url);
  if (needsPermission() && !(await checkWritePermission())) {
    throw new Error(translateKey('downloads:file:error:no-file-access-permission'));
  }
  await save(url, options).catch(() => Promise.reject());
}

async function save(url: string, options: DownloadOptions) {
  const file = await downloads.fetch(url, options.extension);
  try {
    if (file.status < 200 || file.status > 299) throw new Error(`Answered ${file.status}`);
    const open = await file.keep(
      getFileName(options, file.headers),
      getHeader(file.headers, 'Content-Type'),
    );
    // The file is there, whether or not the phone has an app for it.
    if (options.openFile) open().catch(() => {});
  } finally {
    file.discard();
  }
}
