import { Failure } from './Failure';

type Holder = Record<string, unknown>;

const isHolder = (value: unknown): value is Holder => typeof value === 'object' && value !== null;

/** Only what the data holds itself can be reached, never what objects inherit. */
const step = (holder: unknown, key: string): unknown => {
  if (!isHolder(holder) || !Object.hasOwn(holder, key)) {
    throw new Failure(404, { message: `The state has no "${key}" there.` });
  }
  return holder[key];
};

/** A path such as "settings.global.theme"; the empty one stands for everything. */
export const readPath = (state: unknown, path: string): unknown =>
  path ? path.split('.').reduce(step, state) : state;

/** Without a value the entry goes. */
export const writePath = (state: unknown, path: string, value: unknown) => {
  const keys = path.split('.');
  const last = keys.pop()!;
  const holder = keys.reduce(step, state);
  if (!isHolder(holder) || ['', '__proto__'].includes(last)) {
    throw new Failure(400, { message: `The state has no place for "${path}".` });
  }
  if (value === undefined) delete holder[last];
  else holder[last] = value;
};
