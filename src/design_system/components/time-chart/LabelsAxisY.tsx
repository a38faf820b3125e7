import { StyleSheet } from 'react-native';

import { Typography } from '@/design_system/components/typography';
import { themedStyles } from '@/design_system/theme';

/** The values above a chart's upper edge and above its middle line. */
export const LabelsAxisY = ({ max, average }: { max: string; average: string }) => {
  const styles = useStyles();
  return (
    <>
      <Typography type="tiny" style={[styles.label, styles.max]}>
        {max}
      </Typography>
      <Typography type="tiny" style={[styles.label, styles.average]}>
        {average}
      </Typography>
    </>
  );
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    label: {
      position: 'absolute',
      start: 0,
      minWidth: 50,
      marginBottom: theme.spacingXS / 2,
      color: theme.colorTextMuted,
    },
    // Clear of a dot on the upper edge.
    max: { bottom: '100%', marginBottom: theme.spacingXS },
    // Stays readable where the line runs through it.
    average: { bottom: '50%', minWidth: 0, paddingEnd: 2, backgroundColor: theme.colorBase },
  }),
);
