import type { Downloads } from './types';

export const downloads: Downloads = {
  async fetch(url, extension) {
    // Few drivers download: the kit isn't read when the app starts.
    const { default: kit } = await import('react-native-blob-util');
    const answer = await kit.config({ fileCache: true, appendExt: extension }).fetch('GET', url);
    const { status, headers } = answer.info();
    return {
      status,
      headers,
      async keep(name, mimeType = '') {
        const file = { name, parentFolder: '', mimeType };
        const path = answer.path();
        const copy = await kit.MediaCollection.copyToMediaStore(file, 'Download', path);
        return () => kit.android.actionViewIntent(copy, mimeType);
      },
      discard: () => answer.flush(),
    };
  },
};
