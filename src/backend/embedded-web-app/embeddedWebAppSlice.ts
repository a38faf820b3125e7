/*
 * Keeps the embedded page that opened last and the params that came with such a page. Each field
 * has its own action and selector, and both start out unset.
 */
import { createAction } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store';
import { createFieldReducer } from '@/core/store/createFieldReducer';
import type {
  EmbeddedWebAppParamsQuerySchema,
  EmbeddedWebAppSchema,
} from '@/platform/backend-client';

/** What opened last by itself. */
interface EmbeddedWebAppState {
  app?: EmbeddedWebAppSchema;
  /** Of the last moment that had any. */
  params?: EmbeddedWebAppParamsQuerySchema;
}

export const setEmbeddedApp = createAction<EmbeddedWebAppSchema>('setEmbeddedWebApp');
/**
 * Separate from the app, so a page without params leaves the former ones: after a charger's page
 * and then a login page, params still name the charger.
 */
export const setEmbeddedAppParams =
  createAction<EmbeddedWebAppParamsQuerySchema>('setEmbeddedWebAppParams');

export const embeddedWebAppReducer = createFieldReducer((): EmbeddedWebAppState => ({}), {
  app: setEmbeddedApp,
  params: setEmbeddedAppParams,
});

export const selectedEmbeddedApp = (state: RootState) => state.embeddedWebApp.app;
export const selectedEmbeddedAppParams = (state: RootState) => state.embeddedWebApp.params;
