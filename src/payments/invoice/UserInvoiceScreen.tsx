/*
 * Renders the shared screen container alone, with no props and no children.
 */
import { ScreenContainerView } from '@/shared/screen-container/ScreenContainerView';

export const InvoiceScreen = () => <ScreenContainerView />;
