import type { AppScreenProps } from '@/core/navigation/AppScreenProps';

import { SelectSessionPaymentMethodContainer } from './SelectSessionPaymentMethodContainer';

export const PaymentSessionMethodsScreen = ({
  route: { params },
}: AppScreenProps<'PaymentSessionMethods'>) => (
  <SelectSessionPaymentMethodContainer
    skipBalance={params?.skipBalance}
    corporateId={params?.corporateId}
    type={params?.type}
    evseId={params?.evseId}
    isCrossOperator={params?.isCrossOperator}
  />
);
