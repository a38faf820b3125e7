// The bundler and Jest put the chosen operator's files in the place of these modules.
declare module '@operator' {
  const operator: import('./types').AppSettings & {
    /** Of the operator's own fonts, by family. */
    fontFiles?: Record<string, import('expo-font').FontSource>;
  };
  export default operator;
}

declare module '@operator/Logo' {
  const Logo: import('react').ComponentType<import('@/platform/drawing').SvgProps>;
  export default Logo;
}

/** Stands behind the start screens. */
declare module '@operator/onboarding.jpg' {
  const picture: import('react-native').ImageSourcePropType;
  export default picture;
}
