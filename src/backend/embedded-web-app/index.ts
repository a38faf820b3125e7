export * from './EmbeddedWebAppEndpoints';
export { setEmbeddedApp } from './embeddedWebAppSlice';
export { useEmbeddedWebApp } from './useEmbeddedWebApp';
