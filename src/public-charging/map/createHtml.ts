/** None of an address's characters can end the text that it stands in. */
const escapeAddress = (address: string) =>
  address.replace(/[^!#-%*-;=?-[\]-~\u0080-\uFFFF]/g, (character) =>
    character === '&' ? '&amp;' : `%${character.charCodeAt(0).toString(16).padStart(2, '0')}`,
  );

/** A page that one picture fills. */
export const createHtml = (imageUri: string, backgroundColor: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>html, body, div { width: 100%; height: 100%; margin: 0; padding: 0; background-color: ${backgroundColor} }</style>
<div style="background: url('${escapeAddress(imageUri)}') center / cover"></div>`;
