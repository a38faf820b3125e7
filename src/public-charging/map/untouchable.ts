import type { ViewStyle } from 'react-native';

/** The drawing of a marker: touches are the marker's own. */
export const untouchable: ViewStyle = { pointerEvents: 'none' };
