import {
  batteryEmpty,
  batteryFull,
  batteryHalf,
  batteryQuarter,
  batteryThreeQuarters,
} from '@/design_system/icons';

/** For a state of charge in percent. */
export function getBatteryIcon(percent = 0) {
  if (percent >= 92) return batteryFull;
  if (percent >= 70) return batteryThreeQuarters;
  if (percent >= 40) return batteryHalf;
  return percent > 2 ? batteryQuarter : batteryEmpty;
}
