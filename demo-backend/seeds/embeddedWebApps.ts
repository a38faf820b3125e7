import type { EmbeddedWebAppSchema } from '@/platform/backend-client';

const pageUrl = (name: string) => `{url}/web-apps/${name}`;

/** Those that open by themselves do so for members of group 7 only: nobody else is held up. */
export const embeddedWebApps: EmbeddedWebAppSchema[] = [
  {
    url: pageUrl('welcome'),
    closeUrl: `${pageUrl('welcome')}/close`,
    navigationType: 'close',
    trigger: 'login',
    userGroupIds: [7],
  },
  {
    url: pageUrl('parking'),
    closeUrl: `${pageUrl('parking')}/close`,
    backUrl: `${pageUrl('parking')}/back`,
    navigationType: 'back',
    trigger: 'on_evse_selected',
    userGroupIds: [7],
  },
  { url: pageUrl('tips'), backUrl: `${pageUrl('tips')}/back`, navigationType: 'back' },
];
