/** All buttons that start or stop a session share one state: what one has begun shows on the others. */
export const SessionCacheKeys = {
  StartSession: 'startSession',
  EndSession: 'endSession',
} as const;
