import operator from '@operator';

/** What the operator's build says about looks. */
export const themeConfigurationSettings = operator.theme;

export const {
  themeConfig: themeConfiguration,
  loadingScreenConfig: loadingConfiguration,
  chargingAnimation,
  pinMarkerProgressType,
  onboardingImage: onboardingImageConfig,
  fonts: fontsConfiguration,
} = themeConfigurationSettings;

export const ChargingAnimationType = { Battery: 'battery', Car: 'car' } as const;
export const PinProgressType = { bar: 'bar', circle: 'circle' } as const;

/** The user's theme that follows the phone's. */
export const THEME_SYSTEM_VARIANT = 'SYSTEM';
