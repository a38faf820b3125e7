import type { LayoutDirectionRoot as Root } from './types';

/** Phones turn the layout themselves. */
export const LayoutDirectionRoot: Root = ({ children }) => children;
