import { expect } from '@playwright/test';

import type { DemoBackend } from '../demo-backend';

/** How often the app has called an operation, and with what: the arguments of each call. */
export const callsOf = ({ control }: DemoBackend, wanted: string) =>
  control.log().flatMap(({ operation, args }) => (operation === wanted ? [args] : []));

/** A car can be plugged in once the backend itself knows of the start. */
export const untilDone = ({ control }: Pick<DemoBackend, 'control'>, wanted: string, times = 1) =>
  expect
    .poll(() => control.log().filter(({ operation, isDone }) => operation === wanted && isDone))
    .toHaveLength(times);

/** What is asked already takes none of the answers that are scripted from here on. */
export const untilAnswered = ({ control }: DemoBackend) =>
  expect.poll(() => control.log().filter(({ status }) => status === null)).toEqual([]);
