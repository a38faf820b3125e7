import { restart } from '@/platform/restart';

/** Whether the app's layout runs from right to left. */
export const isRTLEnabled = () => restart.isRightToLeft();
