export { ToastAlert } from './ToastAlert';
export { ToastContainer } from './ToastContainer';
export { ToastService } from './ToastService';
export { DEFAULT_TOAST_DURATION, type ToastRequest } from './toastStage';
export { useToast, type ToastOptions } from './useToast';
