import type { MapEngine } from './MapEngine';
import { project, zoomAround } from './mercator';
import type { Palette } from './readPalette';
import type { Position } from '../types';

const MIDDLE = { x: 0, y: 0 };
const CLOSE = 15;

const drawings = {
  'My location':
    'M12 2v3m0 14v3M2 12h3m14 0h3M12 5a7 7 0 1 0 0 14a7 7 0 1 0 0-14M12 10.5a1.5 1.5 0 1 0 0 3a1.5 1.5 0 1 0 0-3',
  'Zoom in': 'M12 5v14M5 12h14',
  'Zoom out': 'M5 12h14',
};

interface MapControlsProps {
  engine: MapEngine;
  palette: Palette;
  userPosition?: Position;
}

/** What phones draw over their maps by themselves. */
export const MapControls = ({ engine, palette, userPosition }: MapControlsProps) => {
  const zoom = (change: number) => {
    const { camera } = engine;
    engine.fly(() => zoomAround(camera, MIDDLE, Math.round(camera.zoom) + change));
  };
  const goToUser = () =>
    userPosition &&
    engine.fly(() => ({
      ...project(userPosition),
      zoom: Math.max(engine.camera.zoom, CLOSE),
    }));
  const actions = { 'My location': goToUser, 'Zoom in': () => zoom(1), 'Zoom out': () => zoom(-1) };

  return (
    <div style={column}>
      {Object.entries(actions).map(([name, press]) => (
        <button
          key={name}
          type="button"
          aria-label={name}
          disabled={press === goToUser && !userPosition}
          onClick={press}
          style={{ ...button, backgroundColor: palette.panel }}
        >
          <svg width={22} height={22} viewBox="0 0 24 24" fill="none" stroke={palette.sign}>
            <path d={drawings[name as keyof typeof drawings]} strokeWidth={2} />
          </svg>
        </button>
      ))}
    </div>
  );
};

const column = {
  position: 'absolute',
  insetInlineEnd: 12,
  top: 12,
  display: 'flex',
  flexDirection: 'column',
  gap: 8,
} as const;

const button = {
  width: 44,
  height: 44,
  display: 'grid',
  placeItems: 'center',
  border: 0,
  borderRadius: 12,
  boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  cursor: 'pointer',
} as const;
