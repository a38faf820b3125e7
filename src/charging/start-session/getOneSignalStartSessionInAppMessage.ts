import type { EVSESchema, GlobalSettingsSchema } from '@/platform/backend-client';

const TRIGGER = 'start-session';

/** What tells the push service that the driver is about to charge, where the operator wants that. */
export function getOneSignalStartSessionInAppMessage(
  evse: Pick<EVSESchema, 'currentType'> | undefined,
  oneSignalSettings: GlobalSettingsSchema['oneSignal'],
  shouldSeeMessages: boolean,
) {
  if (!evse?.currentType || !shouldSeeMessages) return undefined;
  const name = `startSession${evse.currentType.toUpperCase()}`;
  if (!oneSignalSettings?.triggers?.[name]) return undefined;
  return { triggerKey: TRIGGER, triggerValue: evse.currentType };
}
