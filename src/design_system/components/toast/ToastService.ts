import type { ToastAlertProps } from './ToastAlert';

/** How long a toast stays that gives no time of its own. */
export const DEFAULT_TOAST_DURATION = 2000;

/** How long it takes to leave. */
export const EXIT_DURATION = 200;

export interface ToastRequest {
  type: ToastAlertProps['type'];
  text1: string;
  visibilityTime?: number;
  /** Of the toast's body, for instance its `testID`. */
  props?: Partial<ToastAlertProps>;
}

interface ShownToast {
  request: ToastRequest;
  isLeaving: boolean;
  onHide: () => void;
}

let toast: ShownToast | undefined;
let timer: ReturnType<typeof setTimeout>;
const listeners = new Set<() => void>();

const put = (next?: ShownToast) => {
  toast = next;
  listeners.forEach((listener) => listener());
};

const then = (step: () => void, milliseconds: number) => {
  clearTimeout(timer);
  timer = setTimeout(step, milliseconds);
};

/** The one toast on the screen. `ToastContainer` draws it. */
export const toastStage = {
  get: () => toast,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Shows a toast for its time, in place of one that is still leaving. */
  show(request: ToastRequest, onHide: () => void) {
    put({ request, isLeaving: false, onHide });
    then(toastStage.hide, request.visibilityTime ?? DEFAULT_TOAST_DURATION);
  },
  hide() {
    if (!toast || toast.isLeaving) return;
    const { onHide } = toast;
    put({ ...toast, isLeaving: true });
    then(() => {
      put(undefined);
      onHide();
    }, EXIT_DURATION);
  },
};

const PAUSE = 200;

const queue: ToastRequest[] = [];
let isToastVisible = false;
let pause: ReturnType<typeof setTimeout>;

const exhaustQueue = () => {
  const request = isToastVisible ? undefined : queue.shift();
  if (!request) return;
  toastStage.show(request, ToastService.onToastHide);
  ToastService.onToastShow();
};

/** Shows the app's toasts one at a time, in the order of the requests. */
export const ToastService = {
  addNotification(request: ToastRequest) {
    queue.push(request);
    exhaustQueue();
  },
  onToastShow() {
    isToastVisible = true;
  },
  onToastHide() {
    isToastVisible = false;
    clearTimeout(pause);
    pause = setTimeout(exhaustQueue, PAUSE);
  },
  hideToast() {
    toastStage.hide();
    ToastService.onToastHide();
  },
};
