export { FavoritesScreen } from './FavoritesScreen';
export { useFavorites } from './useFavorites';
export { useFavoriteToggle } from './useFavoriteToggle';
