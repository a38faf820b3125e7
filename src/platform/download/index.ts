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
        // Before version 10 the copy is told as an address that the kit itself can't open.
        return () => kit.android.actionViewIntent(copy.replace('file://', ''), mimeType);
      },
      discard: () => answer.flush(),
    };
  },
};
