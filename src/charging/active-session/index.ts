export { ActiveSessionScreen } from './ActiveSessionScreen';
export { OptimizedAlert } from './OptimizedAlert';
