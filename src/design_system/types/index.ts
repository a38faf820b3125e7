export { Spacing } from './Spacing';
