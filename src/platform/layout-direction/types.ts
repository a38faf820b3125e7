import type { ComponentType, ReactNode } from 'react';

/** Stands around the whole app, so that start and end follow the direction of its language. */
export type LayoutDirectionRoot = ComponentType<{ children: ReactNode }>;
