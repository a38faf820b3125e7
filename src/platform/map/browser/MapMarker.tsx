import {
  useContext,
  useLayoutEffect,
  useRef,
  useSyncExternalStore,
  type ComponentType,
  type KeyboardEvent,
  type MouseEvent,
  type ReactNode,
  type RefObject,
} from 'react';

import type { MarkerProps } from '../types';
import { MapModelContext } from './MapModel';

export const MapMarker: ComponentType<MarkerProps> = ({
  position: { latitude, longitude },
  zIndex,
  accessibilityLabel,
  callout,
  onPress,
  children,
}) => {
  const model = useContext(MapModelContext);
  const marker = useRef<HTMLDivElement>(null);
  useLayoutEffect(
    () => model.markers.add(marker.current, { latitude, longitude }),
    [model, latitude, longitude],
  );

  const press = (event: MouseEvent | KeyboardEvent) => {
    event.stopPropagation();
    model.press(marker);
    onPress?.();
  };
  return (
    <div ref={marker} style={{ ...placeStyle, zIndex }}>
      <div
        role="button"
        tabIndex={0}
        aria-label={accessibilityLabel}
        onClick={press}
        onKeyDown={(event) => event.key === 'Enter' && press(event)}
        style={buttonStyle}
      >
        {children}
        {callout && <Callout marker={marker}>{callout}</Callout>}
      </div>
    </div>
  );
};

interface CalloutProps {
  marker: RefObject<HTMLElement | null>;
  children: ReactNode;
}

const Callout = ({ marker, children }: CalloutProps) => {
  const model = useContext(MapModelContext);
  const isOpen = useSyncExternalStore(
    model.subscribeToPresses,
    () => model.pressed === marker,
    () => false,
  );
  // Beneath its neighbours one couldn't see it whole.
  useLayoutEffect(() => {
    if (isOpen) return raise(marker.current);
  }, [isOpen, marker]);
  return isOpen && <div style={calloutStyle}>{children}</div>;
};

function raise(marker?: HTMLElement | null) {
  if (!marker?.style) return;
  const { zIndex } = marker.style;
  marker.style.zIndex = '2';
  return () => void (marker.style.zIndex = zIndex);
}

/** A point, over which its only child stands. */
export const placeStyle = {
  position: 'absolute',
  display: 'flex',
  alignItems: 'flex-end',
  justifyContent: 'center',
  width: 0,
  height: 0,
} as const;

const buttonStyle = { position: 'relative', flexShrink: 0, cursor: 'pointer' } as const;

const calloutStyle = {
  position: 'absolute',
  bottom: '100%',
  left: '50%',
  transform: 'translateX(-50%)',
  pointerEvents: 'none',
} as const;
