export { getTypographyTypeStyle, type TypographyType } from './getTypographyTypeStyle';
export { Typography, type TypographyProps } from './Typography';
