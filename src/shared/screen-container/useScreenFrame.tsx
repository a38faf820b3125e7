import { Children, createElement, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { selectIsOffline } from '@/core/app-state/offlineSlice';
import type { ScreenName } from '@/core/ScreenName';
import { useAppSelector } from '@/core/store';
import { GenericError } from '@/shared/GenericError';
import { getSkeleton } from '@/shared/skeletons';

import { ErrorAlertContainer } from './ErrorAlertContainer';
import { useReconnectionToast } from './useNetworkConnection';
import { useReadOnFocus } from './useReadOnFocus';
import { useScreenFocusEffect } from './useScreenFocusEffect';

interface ErrorSettings {
  /** Puts an error view in place of the content. */
  show: boolean;
  onErrorRetry?: () => void;
  /** What the back button does in place of leaving the screen. */
  onErrorNavigateHandler?: () => void;
  title?: string;
  message?: string;
}

export interface ScreenFrameProps {
  children?: ReactNode;
  /** Takes the content away, and with it what was typed there: not for a form that is being sent. */
  showLoading?: boolean;
  /** The screen's own name. Its skeleton, if it has one, shows while the screen loads. */
  skeletonLoaderType?: ScreenName;
  errorComponent?: ErrorSettings;
  offlineMessage?: string;
  /** For what drivers need without a connection: the offline alert stands above it, not over it. */
  isReadOffline?: boolean;
  /** Reads again what the screen shows. Each visit does it. */
  refresh?: () => void;
  /** For whatever isn't a read. */
  onFocus?: () => void;
  onBlur?: () => void;
}

/**
 * What a screen's frame holds at the moment. It is null while the screen loads without a skeleton:
 * then the loading overlay stands alone. `rest` is for the frame's own view.
 */
export function useScreenFrame<Props extends ScreenFrameProps>({
  children,
  showLoading = false,
  skeletonLoaderType,
  errorComponent,
  offlineMessage,
  isReadOffline,
  refresh,
  onFocus,
  onBlur,
  ...rest
}: Props) {
  const { t } = useTranslation();
  const isOffline = useAppSelector(selectIsOffline);
  useReconnectionToast();
  useReadOnFocus(() => refresh?.());
  useScreenFocusEffect({ onFocus, onBlur });

  const skeleton = showLoading ? getSkeleton(skeletonLoaderType) : undefined;
  if (showLoading && !skeleton) return { content: null, rest };

  let view = children;
  if (errorComponent?.show) view = <ErrorView {...errorComponent} />;
  if (skeleton) view = createElement(skeleton);
  const offlineAlert = {
    title: t('connection-error:title'),
    message: offlineMessage ?? t('connection-error:description'),
  };
  const alerts = (
    <ErrorAlertContainer
      key="alerts"
      alerts={isOffline ? [offlineAlert] : []}
      isAbove={isReadOffline}
    />
  );
  // Side by side, because a scroll view counts its children to find those that stay in sight.
  const parts = Children.toArray(view);
  return { content: isReadOffline ? [alerts, ...parts] : [...parts, alerts], rest };
}

const ErrorView = ({ onErrorRetry, onErrorNavigateHandler, title, message }: ErrorSettings) => (
  <GenericError
    onRetry={onErrorRetry}
    {...{ onErrorNavigateHandler, title, message }}
    style={styles.error}
  />
);

const styles = StyleSheet.create({ error: { flexGrow: 1, justifyContent: 'center' } });
