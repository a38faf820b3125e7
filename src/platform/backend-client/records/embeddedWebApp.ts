import type { Coded, EmbeddedWebAppNavigationType, EmbeddedWebAppTrigger } from '../enumerations';
import type { Identifier } from './common';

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
