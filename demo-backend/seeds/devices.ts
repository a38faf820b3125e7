import type { RegisterDeviceSchema } from '@/platform/backend-client';

/** Those that push messages reach, by their own id. The apps register them. */
export const devices: Record<string, RegisterDeviceSchema & { account: string }> = {};
