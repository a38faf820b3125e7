import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

export const ChangePasswordScreen = () => <ScreenContainerView />;
