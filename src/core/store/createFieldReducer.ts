import type { PayloadAction, Reducer } from '@reduxjs/toolkit';

interface Setter<Value> {
  match(action: unknown): action is PayloadAction<Value>;
}

/** For a slice whose actions each put their payload into one field. */
export function createFieldReducer<State extends object>(
  readInitialState: () => State,
  setters: { [Field in keyof State]?: Setter<State[Field]> },
): Reducer<State> {
  const fields = Object.entries<Setter<unknown> | undefined>(setters);

  return (state = readInitialState(), action) => {
    const [field] = fields.find(([, setter]) => setter?.match(action)) ?? [];
    return field ? { ...state, [field]: (action as PayloadAction<unknown>).payload } : state;
  };
}
