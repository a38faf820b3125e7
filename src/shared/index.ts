export { Accordion, ChevronIcon, useAccordion } from './Accordion';
export { ChevronLink } from './ChevronLink';
export * from './dates/dates';
export {
  DateFormats,
  TimeFormats,
  useDateTimeFormat,
  type DateFormatTypes,
  type TimeFormatTypes,
} from './dates/useDateTimeFormat';
export { useFocusWithin } from './focus';
export { FormInput } from './forms/FormInput';
export { getFailureMessage, getFormError } from './forms/getFailureMessage';
export { useSchemaForm, type FormError } from './forms/useSchemaForm';
export { GenericError } from './GenericError';
export { HtmlRenderer } from './HtmlRenderer';
export { LoadingOverlay } from './LoadingOverlay';
export { LoadingProgressBar } from './LoadingProgressBar';
export { calculateDuration, convertSeconds, LocaleMap } from './numbers/convertSeconds';
export {
  countDecimals,
  isNumber,
  NumberSeparators,
  separateString,
  type NumberSeparatorTypes,
} from './numbers/numbers';
export { useNumberFormatters } from './numbers/useNumberFormatters';
export { openURL } from './openURL';
export { formatPrice, supportsMinors } from './prices/formatPrice';
export { getCurrency, useCurrency } from './prices/useCurrency';
export { usePriceFieldsFormatter } from './prices/usePriceFieldsFormatter';
export { ErrorAlertContainer } from './screen-container/ErrorAlertContainer';
export { ScreenContainerScrollView } from './screen-container/ScreenContainerScrollView';
export { ScreenContainerView } from './screen-container/ScreenContainerView';
export { useNetworkConnection } from './screen-container/useNetworkConnection';
export { useScreenFocusEffect } from './screen-container/useScreenFocusEffect';
export { defaultLayoutPaddings } from './screen-container/defaultLayoutPaddings';
export { TimePicker } from './TimePicker';
export { getRemainingSeconds, useCountdown } from './useCountdown';
export { useDebouncedCallback } from './useDebouncedCallback';
export {
  checkWritePermission,
  Extensions,
  requestWritePermission,
  useDownload,
  useReceipt,
} from './useDownload';
export { useLocalizationSettings } from './useLocalizationSettings';

export { selectIsOffline } from '@/core/app-state/offlineSlice';
export { useAppNavigation, useAuthNavigation } from '@/core/navigation/useAppNavigation';
export { useSettings } from '@/core/settings/useSettings';
export { KeyboardAvoidingViewComponent } from '@/design_system/components/KeyboardAvoidingViewComponent';
