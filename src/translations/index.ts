export {
  changeLanguage,
  DEFAULT_LANGUAGE,
  getTextDirection,
  TENANT_SLANG_SUFFIX,
  textsReady,
  translateKey,
} from './engine';
