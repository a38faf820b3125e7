import { decidedBy, type Read } from './decidedBy';

const refetch = jest.fn();
const read = <Answer>(state: Partial<Read<Answer>>) => ({
  isError: false,
  isUninitialized: false,
  refetch,
  ...state,
});
const come = read({ currentData: 'card' });
/** Null is an answer, as for who has no plan. */
const none = read({ currentData: null });
const late = read<string>({});
const failed = read<string>({ isError: true });
/** What he has seen before stands. */
const failedSince = read({ currentData: 'card', isError: true });
const notAsked = read<string>({ isUninitialized: true });

test.each([
  ['all is there', { come, none, failedSince }, 'ready'],
  ['one is late', { come, late }, 'loading'],
  ['one has failed', { come, late, failed }, 'failed'],
  ['nobody has asked', { come, notAsked }, 'closed'],
  ['one of several that nobody has asked is late', { late, notAsked }, 'loading'],
  ['it matters only elsewhere', { come, elsewhere: undefined }, 'ready'],
  ['a decision in it is late', { come, choice: decidedBy({ late }) }, 'loading'],
  ['a decision in it has failed', { come, choice: decidedBy({ failed }) }, 'failed'],
])('where %s: %j is %s', (_, reads, state) => {
  const { currentData, isReady, isLoading, errorComponent } = decidedBy(reads);
  const states = { ready: isReady, loading: isLoading, failed: errorComponent.show };
  const shown = Object.entries(states).flatMap(([name, holds]) => (holds ? [name] : []));
  expect(shown).toEqual(state === 'closed' ? [] : [state]);
  expect(!!currentData).toBe(state === 'ready');
});

test('only what has failed is read again', () => {
  const other = jest.fn();
  const choice = decidedBy({ failed, come: { ...come, refetch: other } });
  decidedBy({ choice, late: { ...late, refetch: other } }).errorComponent.onErrorRetry();
  expect(refetch).toHaveBeenCalledTimes(1);
  expect(other).not.toHaveBeenCalled();
});
