/** "#fff" and "#EEF2EF" as a colour text with transparency; another length gives black. */
export const hexToRgba = (hex: string, alpha = 1): string => {
  const digits = hex.length === 4 ? hex.replace(/./g, '$&$&').slice(1) : hex;
  const channel = (start: number) =>
    digits.length === 7 ? parseInt(digits.slice(start, start + 2), 16) : 0;
  return `rgba(${channel(1)}, ${channel(3)}, ${channel(5)}, ${alpha})`;
};
