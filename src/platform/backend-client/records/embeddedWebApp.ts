import type { Coded, Identifier, ValueOf } from './common';

export const EmbeddedWebAppTrigger = {
  Login: 'login',
  OnEvseSelected: 'on_evse_selected',
} as const;
export type EmbeddedWebAppTrigger = ValueOf<typeof EmbeddedWebAppTrigger>;
export { EmbeddedWebAppTrigger as EmbeddedWebAppTriggerQuerySchema };

export const EmbeddedWebAppNavigationType = {
  None: 'none',
  Close: 'close',
  Back: 'back',
} as const;
export type EmbeddedWebAppNavigationType = ValueOf<typeof EmbeddedWebAppNavigationType>;

export type EmbeddedWebAppSchema = {
  url: string;
  /** Reaching this address closes the app. */
  closeUrl?: string | null;
  /** Reaching this address goes back. */
  backUrl?: string | null;
  navigationType: Coded<EmbeddedWebAppNavigationType>;
  /** Missing when a menu link opens the app. */
  trigger?: Coded<EmbeddedWebAppTrigger> | null;
  /** Empty for every user. */
  userGroupIds?: Identifier[] | null;
};

export type EmbeddedWebAppParamsQuerySchema = { evseId: string; locationId: Identifier };
