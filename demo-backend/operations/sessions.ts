import type { Handlers } from './Handlers';

const noSession = () => ({ session: null });

export const sessions: Handlers<'sessions'> = {
  getSessionActive: noSession,
  getSessionBySessionId: noSession,
  createSessionStart: noSession,
  updateSession: noSession,
  createSessionEnd: noSession,
  createSessionPay: noSession,
  optionsSessionStart: () => undefined,
  getSessionBySessionIdReceiptsUrl: () => ({}),
  getProfileSessionHistory: () => ({ data: [], lastPage: 1 }),
  getProfileSessionStats: () => ({
    energy: { all_kwh: 0, personal_kwh: 0, public_kwh: 0 },
    totalCost: { amount: 0, currencyId: 1 },
  }),
};
