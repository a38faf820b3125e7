import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design_system/theme';

/** Marks the start of the track, up to a width. */
export const HighlightedSector = ({ width }: { width: number }) => {
  const { theme } = useTheme();
  return <View style={[styles.sector, { width, backgroundColor: theme.colorSuccess }]} />;
};

const styles = StyleSheet.create({
  sector: { height: 24, borderTopStartRadius: 12, borderBottomStartRadius: 12 },
});
