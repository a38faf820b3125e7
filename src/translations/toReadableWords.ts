/**
 * What stands in for a text that no language has. Only a value that a later backend sends can need
 * it: "label.faxNumber" gives "Fax number".
 */
export function toReadableWords(keyPath: string) {
  const words = keyPath
    .slice(keyPath.lastIndexOf('.') + 1)
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .replace(/[-_\s]+/g, ' ')
    .trim()
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}
