import { embeddedWebAppReducer } from './embeddedWebAppSlice';

export const reducers = { embeddedWebApp: embeddedWebAppReducer };
export { endpoints } from '@/core/api';

export * from './EmbeddedWebAppEndpoints';
export { setEmbeddedApp } from './embeddedWebAppSlice';
export { useEmbeddedWebApp } from './useEmbeddedWebApp';
