import type { IconDefinition } from './types';

export const qrcode: IconDefinition = {
  line: 'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2.5v2.5M20 14v.01M14 20v.01M17.5 20H20v-2.5',
};
