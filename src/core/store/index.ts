import { useDispatch, useSelector } from 'react-redux';

// eslint-disable-next-line boundaries/dependencies -- Only the type: the store stands above all that it holds.
import type { createStore } from '../start/store';

export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];
export type RootState = ReturnType<AppStore['getState']>;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
