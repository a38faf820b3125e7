/** What somebody has asked of the backend, as the cache's hooks give it. */
export interface Read<Answer> {
  currentData?: Answer;
  isError: boolean;
  /** Nobody has asked. */
  isUninitialized: boolean;
  refetch: () => unknown;
}

type Reads = Record<string, Read<unknown> | undefined>;

type AnswerOf<Asked> = Asked extends { currentData?: infer Answer }
  ? Exclude<Answer, undefined>
  : undefined;

export type Answers<Asked extends Reads> = { [Name in keyof Asked]: AnswerOf<Asked[Name]> };

/** For who shows nothing but what is decided: his `selectFromResult` of a read that goes into `decidedBy`. */
export const forDecision = <Answer>({
  currentData,
  isError,
  isUninitialized,
}: Omit<Read<Answer>, 'refetch'>) => ({ currentData, isError, isUninitialized });

/** For a price, or whatever else counts as it stands now: after a failed read no earlier answer stands in for it. */
export const asOfNow = <Result extends { currentData?: unknown; isSuccess: boolean }>(
  read: Result,
): Result => (read.isSuccess ? read : { ...read, currentData: undefined });

/**
 * Whatever spends or binds waits for all that it is decided by: what hasn't come yet isn't "none".
 *
 *     const methods = useGetPaymentMethodsQuery();
 *     const profile = useGetProfileQuery();
 *     const purchase = decidedBy({ methods, profile });
 *     <DecidedButton decision={purchase} onPress={({ methods, profile }) => buy(methods, profile)}>
 *
 * The answers are there only together. Leave out, as `undefined`, what doesn't count this time. What it gives is
 * a read itself, and can be a part of another decision.
 */
export function decidedBy<Asked extends Reads>(reads: Asked) {
  const needed = Object.values(reads).filter((read) => read !== undefined);
  const missing = needed.filter(({ currentData }) => currentData === undefined);
  const failed = missing.filter(({ isError }) => isError);
  const isUninitialized = missing.some((read) => read.isUninitialized);
  const isError = failed.length > 0;
  const refetch = () => failed.forEach((read) => void read.refetch());
  const answers = Object.entries(reads).map(([name, read]) => [name, read?.currentData]);
  const isReady = !missing.length;

  return {
    currentData: isReady ? (Object.fromEntries(answers) as Answers<Asked>) : undefined,
    isReady,
    /** Not for what nobody has asked, such as a driver's things where there is only a guest. */
    isLoading: !isError && missing.some((read) => !read.isUninitialized),
    isError,
    isUninitialized,
    refetch,
    errorComponent: { show: isError, onErrorRetry: refetch },
  };
}

/** What a press needs to know. */
export type Decision<Known> = Read<Known> & { isLoading: boolean };
