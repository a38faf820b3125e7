/** The backend writes a position as latitude and longitude, joined by a comma. */
export function readPosition(text: string) {
  const [latitude = NaN, longitude = NaN] = text.split(',').map(parseFloat);
  return { latitude, longitude };
}
