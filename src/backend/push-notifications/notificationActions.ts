import type { Identifier } from '@/platform/backend-client';

/** What a notification can ask the app to do when it is opened. */
export const Actions = { TOP_UP_3DS: 'TopUp3DS' } as const;

interface ActionParams {
  /** Of a top-up that waits for the user's bank. */
  paymentTransactionId?: Identifier;
}

export type Listener = (params?: ActionParams) => void;

export const listeners = new Map<string, Listener>();

export function runAction(data: { action?: { name: string; params?: ActionParams } }) {
  const { action } = data;
  if (action) listeners.get(action.name)?.(action.params);
}
