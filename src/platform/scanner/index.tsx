import { Camera, CameraView } from 'expo-camera';
import Animated, { useAnimatedProps } from 'react-native-reanimated';

import type { ScannerKit, ScannerProps } from './types';

const AnimatedCamera = Animated.createAnimatedComponent(CameraView);

const Scanner = ({ style, torch, zoom, onCode, onFailure }: ScannerProps) => {
  const animatedProps = useAnimatedProps(() => ({ zoom: zoom.get() }));
  return (
    <AnimatedCamera
      style={style}
      facing="back"
      enableTorch={torch}
      animatedProps={animatedProps}
      barcodeScannerSettings={{ barcodeTypes: ['qr', 'ean13'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
      onMountError={({ message }) => onFailure(message)}
    />
  );
};

export const scanner: ScannerKit = {
  hasPermission: async () => (await Camera.getCameraPermissionsAsync()).granted,
  requestPermission: async () => (await Camera.requestCameraPermissionsAsync()).granted,
  Scanner,
};
