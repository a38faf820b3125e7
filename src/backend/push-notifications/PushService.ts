import { integrationConfiguration } from '@/core/configuration';
import type { PushState } from '@/platform/push';

import { runAction } from './notificationActions';
import { PermissionStatus, PushNotificationsStorage } from './PushNotificationsStorage';

const watchers = new Set<() => void>();
let state: PushState = { id: null, isEnabled: false };
let isStarted = false;
let question: Promise<void> | undefined;

// Not every operator has a push service: only those drivers load the kit.
const loadKit = async () => (await import('@/platform/push')).push;

const statuses = {
  granted: PermissionStatus.Authorized,
  denied: PermissionStatus.Denied,
  undetermined: PermissionStatus.NotDetermined,
};

async function ask() {
  const kit = await loadKit();
  const answer = await kit.requestPermission().catch(() => 'denied' as const);
  PushNotificationsStorage.setPermissionStatus(statuses[answer]);
}

/** The device's connection to the push service: one for the whole run, whoever signs in. */
export const PushService = {
  getState: () => state,
  subscribe(watcher: () => void) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },

  async start() {
    const { appId } = integrationConfiguration.onesignal ?? {};
    if (isStarted || !appId) return;
    isStarted = true;
    const kit = await loadKit();
    kit.start(appId);
    kit.subscribe((next) => {
      state = next;
      watchers.forEach((watcher) => watcher());
    });
    kit.onOpened(runAction);
  },

  /** Lets the operator show the message that it has prepared for such a moment. */
  async addTrigger(key: string, value: string) {
    if (isStarted) (await loadKit()).addTrigger(key, value);
  },

  /** Asks once per installation, however many screens want to know. */
  async requestPermission() {
    if (PushNotificationsStorage.getPermissionStatus() !== PermissionStatus.NotDetermined) return;
    question ??= ask().finally(() => (question = undefined));
    await question;
  },
};
