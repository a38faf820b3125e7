import type { ScriptedAnswer } from '../../demo-backend/world/createScriptedAnswers';

/** What the backend says to a driver whose wish it refuses. */
export const REASON = 'The backend says why.';

/** What comes back in the place of an answer, in the order in which a screen gets to see it. */
export const kinds = {
  error: { status: 500 },
  page: { status: 502, page: '<!doctype html><h1>Bad Gateway</h1>' },
  cut: { drop: true },
  refusal: { status: 422, body: { message: REASON } },
  null: { carriedOut: true, body: null },
  record: { carriedOut: true, body: {} },
  text: { carriedOut: true, body: 'Nobody has expected this.' },
  lost: { carriedOut: true, status: 504 },
  login: { status: 401 },
} satisfies Record<string, ScriptedAnswer>;

export type Kind = keyof typeof kinds;

export const allKinds = Object.keys(kinds) as Kind[];

export const isCarriedOut = (kind: Kind) => 'carriedOut' in kinds[kind];
