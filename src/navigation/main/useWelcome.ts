import { useEffect, useEffectEvent, type RefObject } from 'react';

import { useEmbeddedWebApp } from '@/backend/embedded-web-app';
import { usePushNotifications } from '@/backend/push-notifications/usePushNotifications';
import { EmbeddedWebAppTrigger } from '@/platform/backend-client';

/**
 * Lets the operator's page greet whoever has just signed in, and his notifications reach him. Whom a
 * link has led somewhere stays there.
 */
export function useWelcome(hasLinkLed: RefObject<boolean>) {
  const { shouldTrigger, trigger } = useEmbeddedWebApp();
  const { subscribe } = usePushNotifications();

  const listen = useEffectEvent(subscribe);
  useEffect(() => listen(), []);

  // The page's conditions are known only after some answers, which may come again and again.
  const isDue = shouldTrigger(EmbeddedWebAppTrigger.Login);
  const greet = useEffectEvent(() => {
    if (!hasLinkLed.current) void trigger(EmbeddedWebAppTrigger.Login);
  });
  useEffect(() => {
    if (isDue) greet();
  }, [isDue]);
}
