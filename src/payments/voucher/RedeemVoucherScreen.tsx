import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

export const RedeemVoucherScreen = () => <ScreenContainerView />;
