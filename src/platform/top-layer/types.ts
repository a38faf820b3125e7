import type { ComponentType, ReactNode } from 'react';

/** Shows its children over everything else, while there is something to show. */
export type TopLayerType = ComponentType<{ isNeeded: boolean; children: ReactNode }>;
