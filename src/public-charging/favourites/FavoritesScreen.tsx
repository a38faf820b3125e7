import { FavoritesContainer } from './FavoritesContainer';

export const FavoritesScreen = () => <FavoritesContainer />;
