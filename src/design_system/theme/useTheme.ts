/*
 * Reads theme, gradient component and words from the nearest provider, or the context's defaults
 * without one.
 */
import { useContext } from 'react';

import { DesignSystemContext } from './DesignSystemProvider';

export const useTheme = () => useContext(DesignSystemContext);
