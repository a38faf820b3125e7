import type { DemoBackend } from '../demo-backend';

/** How often the app has called an operation, and with what: the arguments of each call. */
export const callsOf = ({ control }: DemoBackend, wanted: string) =>
  control.log().flatMap(({ operation, args }) => (operation === wanted ? [args] : []));
