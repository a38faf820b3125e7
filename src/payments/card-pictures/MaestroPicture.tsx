/*
 * Draws the Maestro card: TwoCirclesPicture with this brand's colours and name. The caller's props
 * come last and win over these.
 */
import type { SvgProps } from '@/platform/drawing';

import { TwoCirclesPicture } from './TwoCirclesPicture';

export const MaestroPicture = (props: SvgProps) => (
  <TwoCirclesPicture left="#EB001B" right="#00A2E5" middle="#7375CF" word={WORD} {...props} />
);

/**
 * Read only on render, when the module has long been loaded.
 */
const WORD =
  'M9.3 22.9v-1.7M9.3 21.8a.55.55 0 0 1 1.1 0V22.9M10.4 21.8a.55.55 0 0 1 1.1 0V22.9M13.75 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0M13.75 21.2V22.9M14.3 22.05h1.7a.85.85 0 1 0-.35.7M17.65 21.35c-1.3-.5-1.4.6-.55.7s.8 1.2-.55.6M18.6 20.5V22.9M18.2 21.2h.9M19.65 22.9v-1.7M19.65 22q.1-.8.8-.8M22.7 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0';
