/*
 * Renders UpgradeRequiredContainer and passes it no props.
 */
import { UpgradeRequiredContainer } from './UpgradeRequiredContainer';

export const UpgradeRequiredScreen = () => <UpgradeRequiredContainer />;
