/*
 * Describes the web pages that open within the app, both their addresses and the words on them.
 * Two have a trigger and a user group; `tips` has neither and is linked from the menu in
 * `content`. A key has to match the end of its `url`, and `createSeeds` fills in `{url}`.
 */
import type { EmbeddedWebAppSchema } from '@/platform/backend-client';

export interface DemoWebApp extends EmbeddedWebAppSchema {
  /**
   * The title and the text are additions to the platform's schema.
   */
  title: string;
  text: string;
}

/** By the end of its address. Those that open by themselves hold up members of group 7 only. */
export const embeddedWebApps: Record<string, DemoWebApp> = {
  welcome: {
    url: '{url}/web-apps/welcome',
    closeUrl: '{url}/web-apps/welcome/close',
    navigationType: 'close',
    trigger: 'login',
    userGroupIds: [7],
    title: 'Welcome to Veldhaven',
    text: 'Members of our club charge at the harbour for free on Sundays.',
  },
  parking: {
    url: '{url}/web-apps/parking',
    closeUrl: '{url}/web-apps/parking/close',
    backUrl: '{url}/web-apps/parking/back',
    navigationType: 'back',
    trigger: 'on_evse_selected',
    userGroupIds: [7],
    title: 'Parking here',
    text: 'The first hour is free for members of our club.',
  },
  tips: {
    url: '{url}/web-apps/tips',
    backUrl: '{url}/web-apps/tips/back',
    navigationType: 'back',
    title: 'Charging tips',
    text: 'A battery charges fastest between a fifth and four fifths full.',
  },
};
