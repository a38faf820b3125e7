import type { Downloads } from './types';

export const downloads: Downloads = {
  async fetch(url) {
    const answer = await globalThis.fetch(url);
    const content = URL.createObjectURL(await answer.blob());
    return {
      status: answer.status,
      headers: Object.fromEntries(answer.headers),
      async keep(name) {
        Object.assign(document.createElement('a'), { href: content, download: name }).click();
        // The browser itself shows what it has downloaded.
        return async () => {};
      },
      discard: () => URL.revokeObjectURL(content),
    };
  },
};
