import { DesignSystemProvider, themeFactory } from '@/design_system/theme';
import { restart } from '@/platform/restart';
import { GenericError } from '@/shared/generic-error/GenericError';

import { fontsConfiguration, themeConfiguration } from '../theme/themeConfiguration';

/** Stands in for an app that can't draw itself. Its retry starts the app anew. */
export const Crash = () => (
  <DesignSystemProvider theme={themeFactory(themeConfiguration, fontsConfiguration)}>
    <GenericError onRetry={() => void restart.restart()} showBackButton={false} />
  </DesignSystemProvider>
);
