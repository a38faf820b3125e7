import { Gesture, useSharedValue } from '@/platform/motion';

/** How many times larger the strongest zoom counts for a pinch. */
const STRONGEST = 10;

/** The zoom, from 0 to 1, that two fingers on the picture set. */
export function usePinchZoom() {
  const scale = useSharedValue(1);
  const startScale = useSharedValue(1);
  const zoom = useSharedValue(0);

  const pinch = Gesture.Pinch()
    .onStart(() => startScale.set(scale.get()))
    .onUpdate((event) => {
      scale.set(Math.min(Math.max(startScale.get() * event.scale, 1), STRONGEST));
      zoom.set((scale.get() - 1) / (STRONGEST - 1));
    });
  return { zoom, pinch };
}
