import { PublicChargingContainer } from '../location-drawer/PublicChargingContainer';

export const PublicChargingScreen = () => <PublicChargingContainer />;
