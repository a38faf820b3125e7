export { startDemoBackend, type DemoBackend } from './startDemoBackend';
