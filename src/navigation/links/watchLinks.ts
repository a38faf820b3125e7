import { useEffect, useEffectEvent } from 'react';

import { waitingLinks } from '@/core/navigation/waitingLinks';
import { links } from '@/platform/links';

import { linkingConfiguration } from './linkingConfiguration';

const { getAction, isOperatorLink } = linkingConfiguration;

/** Of the navigator that is on the screen, if links lead into it. */
let followNow: (() => void) | undefined;

function receive(link: string) {
  if (!isOperatorLink(link)) return;
  if (getAction(link, 'authentication')) waitingLinks.change({ authentication: link });
  else waitingLinks.waitFor(link);
  followNow?.();
}

/** Begins with the link that started the app. Each is followed once. */
export function watchLinks() {
  let isNewest = true;
  void links.initial().then((link) => {
    if (link && isNewest) receive(link);
  });
  return links.subscribe((link) => {
    isNewest = false;
    receive(link);
  });
}

/** Has the navigator follow what waits as soon as it can, and from then on what comes. */
export function useFollowing(follow: () => void, isReady = true) {
  const followHere = useEffectEvent(follow);
  useEffect(() => {
    if (!isReady) return undefined;
    const own = () => followHere();
    followNow = own;
    own();
    return () => {
      if (followNow === own) followNow = undefined;
    };
  }, [isReady]);
}
