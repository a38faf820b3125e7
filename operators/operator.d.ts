// The bundler and Jest put the chosen operator's files in the place of these modules.
declare module '@operator' {
  const operator: import('./types').Operator;
  export default operator;
}

declare module '@operator/Logo' {
  const Logo: import('react').ComponentType<import('@/platform/drawing').SvgProps>;
  export default Logo;
}
