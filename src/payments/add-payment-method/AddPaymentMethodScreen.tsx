import { AddPaymentMethodContainer } from './AddPaymentMethodContainer';

export const AddPaymentMethodScreen = () => <AddPaymentMethodContainer />;
