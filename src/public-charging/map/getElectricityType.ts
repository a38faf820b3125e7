import { CurrentElectricityType } from '@/platform/backend-client';

const names = {
  [CurrentElectricityType.AC]: 'AC',
  [CurrentElectricityType.DC]: 'DC',
  [CurrentElectricityType.ACDC]: 'AC/DC',
} as const;

/** What a pin says about its charge points. */
export const getElectricityType = (currentTypes?: number | string | null) =>
  names[currentTypes as keyof typeof names] as (typeof names)[keyof typeof names] | undefined;
