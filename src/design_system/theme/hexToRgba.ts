import { processColor } from 'react-native';

/** A colour with transparency, however it is written: "#fff", "#EEF2EF", "white". Other texts give black. */
export const hexToRgba = (color: string, alpha = 1): string => {
  const argb = Number(processColor(color) ?? 0);
  const channel = (place: number) => (argb >> place) & 255;
  return `rgba(${channel(16)}, ${channel(8)}, ${channel(0)}, ${alpha})`;
};
