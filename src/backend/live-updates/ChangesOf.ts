import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store';

type Change = UnknownAction | ThunkAction<unknown, RootState, undefined, UnknownAction>;

/** What each event of a channel changes in the store. */
export type ChangesOf<Subscribe extends (...channel: never[]) => object> = {
  [Event in keyof ReturnType<Subscribe>]: ReturnType<Subscribe>[Event] extends (
    listener: (payload: infer Payload) => void,
  ) => void
    ? (payload: Payload) => Change
    : never;
};
