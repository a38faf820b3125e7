import BlobUtil from 'react-native-blob-util';

import type { Downloads } from './types';

export const downloads: Downloads = {
  async fetch(url, extension) {
    const cache = BlobUtil.config({ fileCache: true, appendExt: extension });
    const answer = await cache.fetch('GET', url);
    const { status, headers } = answer.info();
    return {
      status,
      headers,
      async keep(name, mimeType = '') {
        const file = { name, parentFolder: '', mimeType };
        const copy = await BlobUtil.MediaCollection.copyToMediaStore(
          file,
          'Download',
          answer.path(),
        );
        return () => BlobUtil.android.actionViewIntent(copy, mimeType);
      },
      discard: () => answer.flush(),
    };
  },
};
