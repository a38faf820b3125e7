import operator from '@operator';

import { THEME_LIGHT } from '@/design_system/theme';

export const ChargingAnimationType = { Battery: 'battery', Car: 'car' } as const;
export const PinProgressType = { bar: 'bar', circle: 'circle' } as const;

const { themeConfig, loadingScreenConfig, onboardingImage = {}, ...others } = operator.theme;
const light: { colorPrimary?: string } = { ...THEME_LIGHT, ...themeConfig?.light };

/** What the operator's build says about looks. */
export const themeConfigurationSettings = {
  chargingAnimation: ChargingAnimationType.Car,
  pinMarkerProgressType: PinProgressType.circle,
  ...others,
  themeConfig: { theme: 'LIGHT', ...themeConfig },
  loadingScreenConfig: {
    backgroundColor: '#FFFFFF',
    textColor: light.colorPrimary,
    isAnimated: true,
    isLogoFadeAnimation: false,
    isLogoScaleAnimation: false,
    animationDuration: 1000,
    ...loadingScreenConfig,
  },
  onboardingImage,
};

export const {
  themeConfig: themeConfiguration,
  loadingScreenConfig: loadingConfiguration,
  chargingAnimation,
  pinMarkerProgressType,
  onboardingImage: onboardingImageConfig,
  fonts: fontsConfiguration,
} = themeConfigurationSettings;

/** The user's theme that follows the phone's. */
export const THEME_SYSTEM_VARIANT = 'SYSTEM';
