/*
 * Turns the operations table into groups of callable functions, handing each operation and its
 * arguments to the `call` passed in.
 */
import type { Operation } from './Operation';
import { operations } from './operations';

type Operations = typeof operations;
type Call<Entry> =
  Entry extends Operation<infer Arguments, infer Answer>
    ? (...values: Arguments) => Promise<Answer>
    : never;

/** `sessions().getSessionActive()` and so on. */
export type OperationGroups = {
  [Group in keyof Operations]: () => {
    [Name in keyof Operations[Group]]: Call<Operations[Group][Name]>;
  };
};

export function createOperationGroups(
  call: (operation: Operation, values: unknown[]) => Promise<unknown>,
) {
  const toCalls = (group: Record<string, Operation>) =>
    mapValues(
      group,
      (operation) =>
        (...values: unknown[]) =>
          call(operation, values),
    );
  const groups = mapValues(operations, (group) => {
    // Built once per group, outside the returned function, so `sessions()` gives the same object
    // each time.
    const calls = toCalls(group);
    return () => calls;
  });
  // `mapValues` loses the key names and argument types; the cast restores them from the table.
  return groups as OperationGroups;
}

/**
 * A `const`, so `createOperationGroups` can run only after this module has been evaluated.
 */
const mapValues = <Value, Result>(record: Record<string, Value>, map: (value: Value) => Result) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value)]));
