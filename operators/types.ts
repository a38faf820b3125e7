/** What `operators/<name>/operator.json` holds, its secrets filled in from the environment. */
export interface Operator {
  name: string;
  bundleId: string;
  colour: string;
  backend: BackendConfiguration;
  integration: IntegrationConfiguration;
  theme: ThemeConfigurationSettings;
  /** Read when the native projects are made, and by device kits. */
  native: {
    androidMapsKey: string;
    iosMapsKey: string;
    appleTeamId: string;
    auth0Domain?: string;
    googleUrlScheme?: string;
    errorReporterKey?: string;
  };
}

export interface BackendConfiguration {
  schema: string;
  host: { private: string; public: string };
  oauth: { id: string; secret: string };
  operatorCountry?: string | null;
  internalAppVersion: string;
  discover?: { endpoint: string; listInstancesPath: string; echoSubdomain: string };
  broadcast: { endpoint: string; channel: string };
}

export interface IntegrationConfiguration {
  google?: {
    clientId?: string;
    placesApiKey?: string;
    /** Google's own unless given. */
    placesHost?: string;
  };
  facebook?: object;
  onesignal?: { appId: string };
  bugsnag?: { codeBundleId?: string };
}

/** What is left out has its default. */
export interface ThemeConfigurationSettings {
  themeConfig?: { theme?: string; light?: object; dark?: object };
  loadingScreenConfig?: Partial<LoadingScreenConfiguration>;
  chargingAnimation?: string;
  pinMarkerProgressType?: string;
  onboardingImage?: { darkOverlayOpacity?: number; lightOverlayOpacity?: number };
  /** A family of its own comes in five weights in the operator's folder: `fonts/Lato-Regular.ttf` … */
  fonts?: { fontFamily?: string } & Record<string, string | number>;
}

export interface LoadingScreenConfiguration {
  backgroundColor: string;
  textColor: string;
  isAnimated: boolean;
  isLogoFadeAnimation: boolean;
  isLogoScaleAnimation: boolean;
  animationDuration: number;
}
