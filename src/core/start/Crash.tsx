import { restart } from '@/platform/restart';
import { GenericError } from '@/shared/generic-error/GenericError';

/** Stands in for an app that can't draw itself. Its retry starts the app anew. */
export const Crash = () => (
  <GenericError onRetry={() => void restart.restart()} showBackButton={false} />
);
