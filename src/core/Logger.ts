import { describeRequestFailure } from '@/platform/backend-client';

const withoutSecrets = (values: unknown[]) =>
  values.map((value) => describeRequestFailure(value) ?? value);

export const Logger = {
  log: (...values: unknown[]) => console.log(...withoutSecrets(values)),

  warn: (..._values: unknown[]) => {},

  error(...values: unknown[]) {
    const safeValues = withoutSecrets(values);
    const [first] = safeValues;
    console.log('Error Logger');
    console.log(values[0] instanceof Error ? first : `LOGGER ERROR ${first}`);
    console.warn(...safeValues);
  },
};
