import { StyleSheet, View } from 'react-native';

import { themedStyles } from '@/design_system/theme';

import { ActiveReservationAlert } from './ActiveReservationAlert';
import { VerifyProfileAlert } from './VerifyProfileAlert';

/** What the driver should know of while he looks for a charge point. */
export const MapBottomAlerts = () => (
  <View style={useStyles().bottom}>
    <ActiveReservationAlert />
    <VerifyProfileAlert />
  </View>
);

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    bottom: {
      position: 'absolute',
      bottom: 10,
      start: 30,
      end: 30,
      zIndex: 1,
      rowGap: theme.spacingXXS,
      pointerEvents: 'box-none',
    },
  }),
);
