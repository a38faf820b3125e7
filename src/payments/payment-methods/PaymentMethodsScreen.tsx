import { PaymentMethodsContainer } from './PaymentMethodsContainer';

export const PaymentMethodsScreen = () => <PaymentMethodsContainer />;
