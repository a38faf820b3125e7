/*
 * Draws the current toast above the app, announces its text and animates its coming and going.
 * `toastStage` holds the toast and calls for a new render at each change: first shown, then marked
 * as leaving, then gone. The stage's timer removes it, not the end of the animation, so both use
 * `EXIT_DURATION`.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useAnnouncement } from '@/design_system/components/useAnnouncement';
import { Animated, css, useReducedMotion } from '@/platform/motion';
import { TopLayer } from '@/platform/top-layer';

import { ToastAlert } from './ToastAlert';
import { EXIT_DURATION, ToastService, toastStage } from './ToastService';

/** The place of all toasts: once in the app, after everything that they lie over. */
export const ToastContainer = ({ style, ...rest }: ViewProps) => {
  // This relies on the stage putting a new object for each change and returning the same one in
  // between.
  const toast = useSyncExternalStore(toastStage.subscribe, toastStage.get, toastStage.get);
  // With reduced motion the toast comes and goes at once, though it still stays in place for the
  // exit time.
  const isStill = useReducedMotion();
  useAnnouncement(toast?.request.text1);

  // The request's own props come last, so an `onPress` among them replaces the hiding by a press.
  return (
    <TopLayer isNeeded={!!toast}>
      <View aria-live="polite" {...rest} style={[styles.host, style]}>
        {toast && (
          <Animated.View style={[styles.toast, !isStill && (toast.isLeaving ? leaving : entering)]}>
            <ToastAlert
              type={toast.request.type}
              text={toast.request.text1}
              onPress={ToastService.hideToast}
              {...toast.request.props}
            />
          </Animated.View>
        )}
      </View>
    </TopLayer>
  );
};

const away = { opacity: 0, transform: [{ translateY: -20 }] };
const here = { opacity: 1, transform: [{ translateY: 0 }] };
const entering = {
  animationName: css.keyframes({ from: away, to: here }),
  animationDuration: EXIT_DURATION,
};
/**
 * `forwards` holds the last frame, or the toast could flash up again before the timer removes it.
 */
const leaving = {
  animationName: css.keyframes({ from: here, to: away }),
  animationDuration: EXIT_DURATION,
  animationFillMode: 'forwards' as const,
};

/**
 * `box-none` lets touches beside the toast reach what lies below.
 */
const styles = StyleSheet.create({
  host: { position: 'absolute', top: 60, start: 0, end: 0, pointerEvents: 'box-none' },
  toast: { alignItems: 'center', pointerEvents: 'box-none' },
});
