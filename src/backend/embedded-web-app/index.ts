import { embeddedWebAppReducer } from './embeddedWebAppSlice';

export const reducers = { embeddedWebApp: embeddedWebAppReducer };
export { endpoints } from '@/core/api';

export * from './EmbeddedWebAppEndpoints';
export { useEmbeddedWebApp } from './useEmbeddedWebApp';
