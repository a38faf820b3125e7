/*
 * Lists the triggers and the navigation choices of embedded web apps, as values and types.
 */
import type { ValueOf } from './values';

export const EmbeddedWebAppTrigger = {
  Login: 'login',
  OnEvseSelected: 'on_evse_selected',
} as const;
export type EmbeddedWebAppTrigger = ValueOf<typeof EmbeddedWebAppTrigger>;
/**
 * Exports the same object and type under a second name, so values of both compare equal.
 */
export { EmbeddedWebAppTrigger as EmbeddedWebAppTriggerQuerySchema };

export const EmbeddedWebAppNavigationType = {
  None: 'none',
  Close: 'close',
  Back: 'back',
} as const;
export type EmbeddedWebAppNavigationType = ValueOf<typeof EmbeddedWebAppNavigationType>;
