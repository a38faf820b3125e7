/**
 * Tells the system time plus one shared offset, so a moved clock keeps running from its new time.
 */
export interface Clock {
  now: () => Date;
  moveTo: (time: Date) => void;
  advance: (milliseconds: number) => void;
}

export const createClock = (): Clock => {
  let offset = 0;
  return {
    now: () => new Date(Date.now() + offset),
    moveTo: (time) => {
      offset = time.getTime() - Date.now();
    },
    advance: (milliseconds) => {
      offset += milliseconds;
    },
  };
};
