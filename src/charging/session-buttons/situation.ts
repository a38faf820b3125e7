/** What the driver can do at a charge point now: start there, or else what comes first. */
export type Situation =
  /** His charge runs there, and its screen is about to open. */
  | 'charging'
  /** He has started it, and his car is awaited. */
  | 'waiting for car'
  /** His start has no answer yet. */
  | 'starting'
  /** The operator doesn't know yet whom to bill. */
  | 'no invoice details'
  /** The backend has refused him, and there is one button that helps. */
  | 'remedy'
  /** Somebody else charges there, nobody can, or he may not. */
  | 'closed'
  /** Something that a start is decided by is still to come, or couldn't be read. */
  | 'reading'
  | 'unread'
  /** The backend is being asked for something that comes before a start. */
  | 'asking'
  /** He has several methods, and none pays by itself. */
  | 'choice of payment'
  | 'nothing pays'
  | 'ready';

const UNDER_WAY = new Set<Situation>(['charging', 'waiting for car', 'starting']);

export const isUnderWay = (situation?: Situation) => !!situation && UNDER_WAY.has(situation);

/** The first that holds. */
export const findSituation = (facts: Partial<Record<Situation, unknown>>) =>
  (Object.keys(facts) as Situation[]).find((situation) => facts[situation]);

/** A press that has nothing to pay with leads to the choice. */
export const canStart = (situation: Situation) =>
  situation === 'ready' || situation === 'choice of payment';
