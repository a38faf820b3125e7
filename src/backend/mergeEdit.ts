import { watchLogin } from '@/core/authentication/ofLogin';
import { loginIsOver } from '@/platform/backend-client';

/** What a form hands over to be saved. */
export interface Edit<Values = Record<string, unknown>> {
  /** By the driver. */
  changes: Values;
  /** What the form shows where nothing was stored. */
  proposed?: Values;
}

/**
 * All that a form shows, since operators check it as a whole. What the driver hasn't changed is sent as the backend
 * holds it by now: it may have changed since the form was opened.
 */
export function mergeEdit<Stored extends object>(
  stored: Stored | null | undefined,
  { changes, proposed = {} }: Edit,
) {
  const isOpen = ([name]: [string, unknown]) => !stored?.[name as keyof Stored];
  return {
    ...stored,
    ...Object.fromEntries(Object.entries(proposed).filter(isOpen)),
    ...changes,
  };
}

/** In milliseconds. */
const PATIENCE = 5000;

/**
 * What an edit is put on. No event tells of another phone's edits, so the backend is asked. But that must neither cost
 * the driver his save nor keep him waiting: then what was last heard has to do.
 */
export async function readBeneath<Stored>(read: Promise<Stored>, known: Stored): Promise<Stored> {
  const isOver = watchLogin();
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<Stored>((resolve) => {
    timer = setTimeout(resolve, PATIENCE, known);
  });
  const stored = await Promise.race([read.catch(() => known), late]);
  clearTimeout(timer!);
  // The next driver's account must not get it.
  if (isOver()) throw loginIsOver();
  return stored;
}
