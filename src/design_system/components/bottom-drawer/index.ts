export { BottomDrawer } from './BottomDrawer';
export type { BottomDrawerHandle } from './useDrawerHandle';
