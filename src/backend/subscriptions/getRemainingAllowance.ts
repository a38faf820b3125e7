/** kWh to two decimals; negative when more was used. */
export const getRemainingAllowance = (allowance: number, usage: number) =>
  Number((allowance - usage).toFixed(2));
