import type { Handlers } from './Handlers';

export const embeddedWebApps: Handlers<'embeddedWebApps'> = {
  getEmbeddedUrls: () => [],
  getEmbeddedUrlTrigger: () => '',
};
