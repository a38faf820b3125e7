export * from './constants';
export { DevEndpointsService } from './DevEndpointsService';
export { DevEndpointsStorage } from './DevEndpointsStorage';
