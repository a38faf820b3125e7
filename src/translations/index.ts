export {
  changeLanguage,
  DEFAULT_LANGUAGE,
  getTextDirection,
  startLanguage,
  TENANT_SLANG_SUFFIX,
  translateKey,
} from './engine';
