import { toastStage, type ToastRequest } from './toastStage';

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
