import { Failure } from './Failure';

/** Refuses a form that has faults, and tells them by field. */
export const refuseFaults = (message: string, faults: Record<string, string[]>) => {
  const errors = Object.entries(faults).filter(([, texts]) => texts.length);
  if (errors.length) throw new Failure(422, { message, errors: Object.fromEntries(errors) });
};
