// The store itself is in ./store: only what stands above all slices may import it.
export { useAppDispatch, useAppSelector } from './hooks';
export type { AppDispatch, RootState } from './store';
