import type { Check } from './answers';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface Operation<Arguments extends unknown[] = unknown[], Answer = unknown> {
  method: Method;
  /** Each `:name` is filled from the argument of that name. */
  path: string;
  /** The arguments' names in the order of the call. `body` is sent as the body, the rest in the query. */
  names: readonly string[];
  /** Answers without a user's token. */
  isOpen: boolean;
  /** It may change whatever the backend tells about the user. */
  isWrite: boolean;
  /** What its answer is. */
  answer: Check<Answer>;
  /** Never set: carries the types of the call. */
  call?(...values: Arguments): Answer;
}

/** A path in which each of the arguments has its `:name`. */
type Path<Arguments, Before extends string = string> = Arguments extends [unknown, ...infer Rest]
  ? Path<Rest, `${Before}:${string}`>
  : Before;

/** Any number of the first arguments stands in the path, and each of the rest is named after it. */
type Names<Arguments, Before extends string = string> = Arguments extends [unknown, ...infer Rest]
  ? | [path: Before, ...nameOfEachArgument: { [Index in keyof Arguments]: string }]
    | Names<Rest, `${Before}:${string}`>
  : [path: Before];

/** The last argument is the body. */
type Address<Kind extends Method, Arguments extends unknown[]> = Kind extends 'GET' | 'DELETE'
  ? Names<Required<Arguments>>
  : [path: Required<Arguments> extends [unknown, ...infer Rest] ? Path<Rest> : string];

/** The arguments of a call fill the path first; a write's next one is its body, a read's are named here. */
export const operation =
  <Kind extends Method>(method: Kind, isOpen = false, isWrite = method !== 'GET' && !isOpen) =>
  <Arguments extends unknown[], Answer = unknown>(
    answer: Check<Answer>,
    ...address: Address<Kind, Arguments>
  ): Operation<Arguments, Answer> => {
    const [path, ...queryNames] = address as [string, ...string[]];
    const pathNames = (path.match(/:\w+/g) ?? []).map((name) => name.slice(1));
    const hasBody = method !== 'GET' && method !== 'DELETE';
    return {
      method,
      path,
      names: [...pathNames, ...(hasBody ? ['body'] : queryNames)],
      isOpen,
      isWrite,
      answer,
    };
  };
