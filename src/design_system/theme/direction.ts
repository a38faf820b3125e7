import { Platform, type TextStyle } from 'react-native';

import { restart } from '@/platform/restart';

/** Whether the app's layout runs from right to left. */
export const isRTLEnabled = () => restart.isRightToLeft();

type Side = TextStyle['textAlign'];

/** Sides for `textAlign` that follow the layout's direction: phones mirror left and right, browsers don't. */
export const textSide =
  Platform.OS === 'web'
    ? { start: 'start' as Side, end: 'end' as Side }
    : { start: 'left' as Side, end: 'right' as Side };
