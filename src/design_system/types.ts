/** The spacing sizes: `spacing` and the value name the theme's token. */
export enum Spacing {
  XXS = 'XXS',
  XS = 'XS',
  S = 'S',
  M = 'M',
  L = 'L',
}
