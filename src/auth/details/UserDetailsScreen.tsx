import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

export const DetailsScreen = () => <ScreenContainerView />;
