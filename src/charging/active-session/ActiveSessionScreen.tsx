import { ActiveSessionContainer } from './ActiveSessionContainer';

export const ActiveSessionScreen = () => <ActiveSessionContainer />;
