/*
 * Draws the Mastercard card by giving TwoCirclesPicture the colours of both circles and their
 * overlap, and the name as lines.
 */
import type { SvgProps } from '@/platform/drawing';

import { TwoCirclesPicture } from './TwoCirclesPicture';

export const MastercardPicture = (props: SvgProps) => (
  <TwoCirclesPicture left="#EB001B" right="#F79E1B" middle="#FF5F00" word={WORD} {...props} />
);

/**
 * In units of the 32 by 32 canvas. It begins at y 20.3, below the circles, which end at 13.7 +
 * 4.95 = 18.65.
 */
const WORD =
  'M6.47 22.9v-1.7M6.47 21.8a.55.55 0 0 1 1.1 0V22.9M7.57 21.8a.55.55 0 0 1 1.1 0V22.9M10.92 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0M10.92 21.2V22.9M12.57 21.35c-1.3-.5-1.4.6-.55.7s.8 1.2-.55.6M13.53 20.5V22.9M13.12 21.2h.9M14.57 22.05h1.7a.85.85 0 1 0-.35.7M16.82 22.9v-1.7M16.82 22q.1-.8.8-.8M19.68 21.45a.85.85 0 1 0 0 1.2M21.93 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0M21.93 21.2V22.9M22.48 22.9v-1.7M22.48 22q.1-.8.8-.8M25.53 22.05a.85.85 0 1 1-1.7 0a.85.85 0 1 1 1.7 0M25.53 20.3V22.9';
