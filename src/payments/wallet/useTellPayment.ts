import type { BankPayment } from '@/backend/payments';
import { useToast } from '@/design_system/components';
import { haptics } from '@/platform/haptics';

/** Says how a payment went, over whatever the driver looks at. */
export function useTellPayment() {
  const { showErrorToast, showSuccessToast } = useToast();

  return ({ done, failed }: Pick<BankPayment, 'done' | 'failed'>, isPaid: boolean) => {
    if (!isPaid) return showErrorToast(failed, { props: { testID: 'ErrorToast' } });
    showSuccessToast(done);
    haptics.impact('heavy');
  };
}
