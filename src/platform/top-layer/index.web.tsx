import type { TopLayerType } from './types';

export const TopLayer: TopLayerType = ({ children }) => children;
