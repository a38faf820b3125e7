/** The share of free charge points in percent, from counts of free, taken and other ones. */
export function calculatePointAvailability(counts?: string | null) {
  const parts = (counts ?? '').split(',').slice(0, 3);
  if (parts.length < 3 || parts.includes('')) return undefined;
  const [free = 0, taken = 0, others = 0] = parts.map((part) => Math.max(Number(part), 0));
  if (!free) return 0;
  const share = 100 - ((taken + others) / (free + taken + others)) * 100;
  return Number(share.toFixed(2));
}
