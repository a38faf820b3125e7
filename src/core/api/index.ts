export {
  afresh,
  afterSuccess,
  api,
  CommonTag,
  isBeingRead,
  onlyCurrentData,
  onlyData,
  queriesIn,
  readAnew,
} from './api';
export {
  getResponseErrorMessage,
  getResponseStatus,
  isDeclined,
  isMessageNonEmpty,
  isRefused,
  isSignedOutBy,
  isTooOften,
} from './getResponseErrorMessage';
export { inTurn, whenTurnsAreOver } from './inTurn';
export { lastQuestionMiddleware } from './lastQuestionMiddleware';
export { onceAtATime } from './onceAtATime';
export { optimistic } from './optimistic';
export { PAGE_SIZE, pagedList } from './pagedList';
export { putAnswer, replaceAnswer } from './replaceAnswer';
export { PAUSES_AT_WAKING, readMissed } from './readMissed';
export { insist, retried, rtkBackoff } from './retried';
export { toCacheResult, type CacheOperation } from './toCacheResult';
export { holds, withOutcome } from './withOutcome';
export {
  isOutcomeUnknown,
  nobodyKnows,
  onceKnown,
  showNews,
  takeUpWrite,
  UNKNOWN,
} from './openWrites';
