import type { PowerLevelSchema } from '@/platform/backend-client';

/** Each level ends at its own power, but the last one goes on from where the one before it ends. */
export function getLevelLimit(levels: PowerLevelSchema[], index: number) {
  const levelBefore = levels[index - 1];
  const isOpen = index === levels.length - 1 && !!levelBefore;
  const limit = isOpen ? levelBefore.max_power_kw : levels[index]?.max_power_kw;
  return { isOpen, limit: Number(limit).toFixed(2) };
}
