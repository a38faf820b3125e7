export type ChargePercentage = number | null | undefined;

/** Whether the car tells how full it is. */
export const hasCharge = (percentage: ChargePercentage): percentage is number =>
  typeof percentage === 'number' && percentage >= 0;
