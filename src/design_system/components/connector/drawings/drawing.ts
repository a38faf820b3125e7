import type { IconCustomSVGProps } from '@/design_system/components/icon';

/**
 * One path of several shapes; the even-odd fill cuts each out of the one around it. The path is put
 * together when it is first drawn: an app that shows two kinds of plug doesn't pay for twenty.
 */
export const drawing = (viewBox: string, shapes: () => string[]): IconCustomSVGProps => {
  let d: string | undefined;
  return {
    viewBox,
    fillRule: 'evenodd',
    clipRule: 'evenodd',
    get d() {
      return (d ??= shapes().join(''));
    },
  };
};
