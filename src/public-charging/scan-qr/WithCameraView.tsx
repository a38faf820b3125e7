/*
 * Shows the camera's square picture with a zoom by pinch, a torch button and a button that
 * switches to typing. Codes and camera failures go straight from the scanner to the parent's
 * handlers; only the torch and the zoom are kept here. The scanner is mounted only while the
 * screen has the focus, but the torch and zoom settings outlast a blur as long as this view stays
 * mounted.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button, Flashlight } from '@/design_system/components';
import { themedStyles } from '@/design_system/theme';
import { Gesture, GestureDetector, useSharedValue } from '@/platform/motion';
import { scanner } from '@/platform/scanner';
import { LoadingOverlay } from '@/shared/LoadingOverlay';
import { useScreenFocusEffect } from '@/shared/screen-container/useScreenFocusEffect';

interface WithCameraViewProps {
  /**
   * Separate from `isDisabled`: after a scanned code has failed, the scan lock holds for another
   * 1.5 seconds, so the overlay is gone while the buttons are still disabled.
   */
  isLoading: boolean;
  isDisabled: boolean;
  switchToManualInput: () => void;
  handleCodeScanned: (code: string) => void;
  handleCameraFailure: (exception: string) => void;
}

export const WithCameraView = ({
  isLoading,
  isDisabled,
  switchToManualInput,
  handleCodeScanned,
  handleCameraFailure,
}: WithCameraViewProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const [isTorchOn, setIsTorchOn] = useState(false);
  const { zoom, pinch } = usePinchZoom();
  // The camera rests while nobody sees its picture.
  const { isFocused } = useScreenFocusEffect({});
  return (
    <View style={styles.view}>
      <GestureDetector gesture={pinch}>
        <View style={[styles.preview, { width: 0.9 * width }]}>
          {isFocused && (
            <scanner.Scanner
              torch={isTorchOn}
              zoom={zoom}
              onCode={handleCodeScanned}
              onFailure={handleCameraFailure}
              style={styles.picture}
            />
          )}
          {isLoading && <LoadingOverlay />}
        </View>
      </GestureDetector>
      <Flashlight
        isActive={isTorchOn}
        disabled={isDisabled}
        accessibilityLabel={t('scanqr:flashlight')}
        onPress={() => setIsTorchOn(!isTorchOn)}
      />
      <Button disabled={isDisabled} onPress={switchToManualInput} style={styles.button}>
        {t('scanqr:button')}
      </Button>
    </View>
  );
};

/** How many times larger the strongest zoom counts for a pinch. */
const STRONGEST = 10;

/** The zoom, from 0 to 1, that two fingers on the picture set. */
function usePinchZoom() {
  const scale = useSharedValue(1);
  // The scale at which the current pinch began. Each gesture counts from 1 again, so without this
  // a second pinch would jump back instead of going on from the first.
  const startScale = useSharedValue(1);
  const zoom = useSharedValue(0);

  const pinch = Gesture.Pinch()
    .onStart(() => startScale.set(scale.get()))
    .onUpdate((event) => {
      // The limits of 1 and 10 keep the zoom between 0 and 1. A pinch that starts at 2 and spreads
      // threefold gives 6, and a zoom of 5/9, about 0.56.
      scale.set(Math.min(Math.max(startScale.get() * event.scale, 1), STRONGEST));
      zoom.set((scale.get() - 1) / (STRONGEST - 1));
    });
  return { zoom, pinch };
}

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    view: { flex: 1, alignItems: 'center', gap: theme.spacingM, paddingTop: theme.spacingL },
    preview: {
      aspectRatio: 1,
      // On a low screen the buttons matter more.
      flexShrink: 1,
      overflow: 'hidden',
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.color2,
    },
    picture: { flex: 1 },
    button: { alignSelf: 'stretch' },
  }),
);
