import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export interface ScannerProps {
  style?: StyleProp<ViewStyle>;
  torch: boolean;
  /** 0 is the neutral zoom, 1 the strongest. */
  zoom: SharedValue<number>;
  /** Told many times a second while a code is in view. */
  onCode: (code: string) => void;
  /** The camera doesn't start, such as on a device without one. */
  onFailure: (message: string) => void;
}

export interface ScannerKit {
  /** Asks nobody. */
  hasPermission(): Promise<boolean>;
  /** Asks the user, unless he has answered already. */
  requestPermission(): Promise<boolean>;
  /** The picture of the camera at the phone's back, which reads QR codes and barcodes. */
  Scanner: ComponentType<ScannerProps>;
}
