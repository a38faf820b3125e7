export { startDemoBackend, type DemoBackend, type DemoBackendOptions } from './startDemoBackend';
