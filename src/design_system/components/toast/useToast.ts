/*
 * Builds one shared set of functions that hand a type, a text and options to ToastService. The set
 * is made once per module, so useToast gives back the same object on each render.
 */
import { DEFAULT_TOAST_DURATION, ToastService, type ToastRequest } from './ToastService';

type ToastOptions = Pick<ToastRequest, 'visibilityTime' | 'props'>;

const showToast = (type: ToastRequest['type'], text: string, options?: ToastOptions) =>
  ToastService.addNotification({ type, text1: text, ...options });

const showOf = (type: ToastRequest['type']) => (text: string, options?: ToastOptions) =>
  showToast(type, text, options);

/**
 * An error's own visibilityTime wins, even 0, since `??` replaces just null and undefined.
 */
const toasts = {
  showToast,
  showInfoToast: showOf('info'),
  showSuccessToast: showOf('success'),
  showWarningToast: showOf('warning'),
  /** Errors stay twice as long. */
  showErrorToast: (text: string, options?: ToastOptions) =>
    showToast('error', text, {
      ...options,
      visibilityTime: options?.visibilityTime ?? 2 * DEFAULT_TOAST_DURATION,
    }),
};

/** Short messages over every screen, which leave by themselves. */
export const useToast = () => toasts;
