/*
 * Plays through a map screen with pins, a bottom drawer, a price sheet and an alert. The chosen
 * place is the shared state: it highlights a pin, names the drawer and fills its main content.
 * Pressing a pin sets the place and opens the drawer through its ref; when the drawer reports a
 * negative snap index, the place is cleared and the pin loses its highlight. The price sheet has
 * its own flag, so opening or closing it leaves the drawer and the place alone.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import {
  BottomDrawer,
  Button,
  ButtonIcon,
  Modal,
  PinMarker,
  TableList,
  Typography,
  type BottomDrawerHandle,
} from '@/design_system/components';
import { boltSolid, rtlArrowLeftIcon } from '@/design_system/icons';
import { themedStyles } from '@/design_system/theme';
import { showAlert } from '@/platform/alert';
import type { BottomSheetMethods, BottomSheetScrollViewMethods } from '@/platform/sheet';

/** A drawer at work over a map that is only hinted at, with a sheet and a question on top. */
export const MapDemo = () => {
  const styles = useStyles();
  const { goBack } = useNavigation();
  // Opening and closing go through this handle, not through a prop. It is null until the drawer
  // has mounted, hence the optional calls.
  const drawer = useRef<BottomDrawerHandle>(null);
  // This ref and the next are created here for the drawer to use; the screen itself does not read
  // them.
  const sheet = useRef<BottomSheetMethods>(null);
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  // Undefined means that no pin is chosen; the drawer then gets no main content and no label.
  const [place, setPlace] = useState<string>();
  const [showsPrices, setShowsPrices] = useState(false);

  // Pressing Station while Harbour is shown swaps the content and calls open again, with no close
  // in between.
  const show = (name: string) => {
    setPlace(name);
    drawer.current?.open();
  };
  // Shared by the sheet's close event, its backdrop event and the Close button. It sets false
  // instead of toggling, so two of them firing together do no harm.
  const hidePrices = () => setShowsPrices(false);
  // Cancel has no handler, so the drawer stays as it is. Report just closes the drawer; the place
  // is cleared later, by the snap index.
  const askToReport = () =>
    showAlert('Report a fault?', 'The operator will look at the charge point.', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Report', onPress: () => drawer.current?.close() },
    ]);

  // In setSnapIndex an index of -1 clears the place, while 0 or 1 keeps it.
  return (
    <View style={styles.map}>
      <ButtonIcon icon={rtlArrowLeftIcon} accessibilityLabel="Back" onPress={goBack} />
      <View style={styles.pins}>
        {['Harbour', 'Station'].map((name) => (
          <Pressable
            key={name}
            accessibilityRole="button"
            accessibilityLabel={name}
            onPress={() => show(name)}
          >
            <PinMarker icon={boltSolid} selected={name === place} />
          </Pressable>
        ))}
      </View>
      <BottomDrawer
        bottomDrawerRef={drawer}
        sheetRef={sheet}
        scrollViewRef={scrollView}
        setSnapIndex={(index) => index < 0 && setPlace(undefined)}
        aria-label={place}
        testID="place"
        mainContent={
          place && (
            <View style={styles.section}>
              <Typography type="h1">{place}</Typography>
              <Typography>Two charge points, open day and night</Typography>
              <Button onPress={() => setShowsPrices(true)}>Prices</Button>
            </View>
          )
        }
        additionalContent={
          <View style={styles.section}>
            <Typography type="h2">Opening hours</Typography>
            <TableList rows={openingHours} />
            <Button type="secondary" onPress={askToReport}>
              Report a fault
            </Button>
          </View>
        }
      />
      <Modal
        isVisible={showsPrices}
        aria-label="Prices"
        onClose={hidePrices}
        onBackdropPress={hidePrices}
      >
        <View style={styles.section}>
          <Typography type="h2">Prices</Typography>
          <TableList rows={[{ header: 'Energy', text: '0.40 € per kWh' }]} />
          <Button onPress={hidePrices}>Close</Button>
        </View>
      </Modal>
    </View>
  );
};

/**
 * Built once when the module loads. Monday becomes { header: 'Monday', text: '00:00 - 24:00' },
 * the row shape that the table also takes for the prices.
 */
const openingHours = [
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
].map((day) => ({ header: day, text: '00:00 - 24:00' }));

/**
 * One section style serves the drawer's two parts and the price sheet, so a change to its gap
 * shows in all three.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    map: { flex: 1, padding: theme.spacingM, backgroundColor: theme.color1 },
    pins: { flexDirection: 'row', justifyContent: 'space-around', marginTop: theme.spacingL },
    section: { gap: theme.spacingS, paddingBottom: theme.spacingS },
  }),
);
