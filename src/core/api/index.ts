export { api } from './api';
export {
  getResponseErrorMessage,
  getResponseStatus,
  isMessageNonEmpty,
} from './getResponseErrorMessage';
export { retried, rtkBackoff } from './retried';
export { tagTypes } from './tagTypes';
export { toCacheResult } from './toCacheResult';
