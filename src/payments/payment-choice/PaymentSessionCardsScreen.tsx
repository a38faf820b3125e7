import { PaymentSessionCardsContainer } from './PaymentSessionCardsContainer';

export const PaymentSessionCardsScreen = () => <PaymentSessionCardsContainer />;
