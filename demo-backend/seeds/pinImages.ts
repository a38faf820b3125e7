import type { PinImagesResultSchema } from '@/platform/backend-client';

/** By the `pin_image_id` of pins. */
export const pinImages: PinImagesResultSchema = {
  1: { url: '{url}/pictures/pin-harbour.png' },
  2: { url: '{url}/pictures/pin-market.png' },
  3: { url: null },
};
