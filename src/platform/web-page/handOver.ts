import { links } from '@/platform/links';

/** Hands what is no page of the web to the app or, unless that is meant, to the system. True if it was such an address. */
export function handOver(address: string, isForApp?: (address: string) => boolean) {
  if (/^(https?|about|blob|data):/i.test(address)) return false;
  if (isForApp?.(address)) return true;
  // Where nothing opens it, the page stays.
  void links.open(toPlainAddress(address)).catch(() => {});
  return true;
}

/** Banks write "intent://pay/7#Intent;scheme=bank;end" for "bank://pay/7", which Android's links don't know. */
function toPlainAddress(address: string) {
  const [, path, scheme] = /^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);/i.exec(address) ?? [];
  return scheme ? `${scheme}:${path}` : address;
}
