import { Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import type { TopLayerType } from './types';

// Otherwise screen readers would find nothing beside the layer.
const settings = { unstable_accessibilityContainerViewIsModal: false };

/** The system puts sheets over the app's own views. What comes later lies above them. */
const IPhoneLayer: TopLayerType = ({ isNeeded, children }) =>
  isNeeded && <FullWindowOverlay {...settings}>{children}</FullWindowOverlay>;

export const TopLayer: TopLayerType =
  Platform.OS === 'ios' ? IPhoneLayer : ({ children }) => children;
