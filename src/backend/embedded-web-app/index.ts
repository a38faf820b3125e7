export * from './EmbeddedWebAppEndpoints';
export {
  selectedEmbeddedApp,
  selectedEmbeddedAppParams,
  setEmbeddedApp,
} from './embeddedWebAppSlice';
export { useEmbeddedWebApp } from './useEmbeddedWebApp';
