import {
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ComponentType,
} from 'react';
import { View } from 'react-native';

import { addCommands, logCall } from '../browser-device';
import { devicePosition } from '../location';
import { followFingers } from './browser/followFingers';
import { keepAsLayer } from './browser/keepAsLayer';
import { MapControls } from './browser/MapControls';
import { MapModel, MapModelContext } from './browser/MapModel';
import { placeStyle } from './browser/MapMarker';
import { fitPositions, fitRegion, toRegion } from './browser/mercator';
import { readPalette } from './browser/readPalette';
import { TileLayer } from './browser/TileLayer';
import type { MapProps, Position } from './types';

export type * from './types';
export { MapMarker } from './browser/MapMarker';

export const DeviceMap: ComponentType<MapProps> = ({
  ref,
  style,
  customMapStyle,
  onDrag,
  onRegionChangeComplete,
  onPress,
  children,
}) => {
  const [model] = useState(() => new MapModel());
  const { engine, markers } = model;
  const frame = useRef<HTMLDivElement>(null);
  const layer = useRef<HTMLDivElement>(null);
  const ground = useRef<HTMLDivElement>(null);
  const palette = useMemo(() => readPalette(customMapStyle), [customMapStyle]);
  const [userPosition, setUserPosition] = useState<Position>();
  useEffect(() => devicePosition.watch(setUserPosition), []);

  useImperativeHandle(
    ref,
    () => ({
      animateToRegion(region, duration) {
        logCall('map.animateToRegion', region);
        engine.fly((size) => fitRegion(region, size), { duration });
      },
      fitToPositions(positions, edges, isAnimated) {
        logCall('map.fitToPositions', positions, edges);
        const duration = isAnimated ? undefined : 0;
        engine.fly((size) => fitPositions(positions, size, edges), { duration });
      },
    }),
    [engine],
  );

  const rest = useEffectEvent((isDrag: boolean) => {
    const region = toRegion(engine.camera, engine.size);
    logCall('map.regionChangeComplete', region);
    onRegionChangeComplete?.(region, isDrag);
  });

  const drag = useEffectEvent(() => onDrag?.());

  useEffect(() => {
    const element = frame.current;
    // Tests of screens have no page to measure.
    if (!element?.addEventListener) return;
    addCommands({ map: () => toRegion(engine.camera, engine.size) });
    const stopTelling = engine.onRest((isDrag) => rest(isDrag));
    const stopFingers = followFingers(element, engine, () => drag());
    const observer = new ResizeObserver(() =>
      engine.resize({ width: element.clientWidth, height: element.clientHeight }),
    );
    observer.observe(element);
    return () => {
      engine.stop();
      stopTelling();
      stopFingers();
      observer.disconnect();
    };
  }, [engine]);

  useEffect(() => {
    if (!ground.current?.style) return;
    const tiles = new TileLayer(ground.current, engine, palette);
    tiles.follow();
    const stopFollowing = engine.onPicture(() => tiles.follow());
    return () => {
      stopFollowing();
      tiles.stop();
    };
  }, [engine, palette]);

  useLayoutEffect(() => {
    if (layer.current?.animate) keepAsLayer(layer.current);
    return engine.onPicture(() => markers.follow(layer.current));
  }, [engine, markers]);

  const press = () => {
    model.press(null);
    onPress?.();
  };

  return (
    <MapModelContext value={model}>
      <View style={style}>
        <div ref={frame} data-testid="map" onClick={press} style={frameStyle}>
          <div ref={ground} style={fill} />
          <div ref={layer} style={layerStyle}>
            {userPosition && <UserDot position={userPosition} />}
            {children}
          </div>
        </div>
        <MapControls engine={engine} palette={palette} userPosition={userPosition} />
      </View>
    </MapModelContext>
  );
};

export const useAfterDrag = () => useContext(MapModelContext).engine.afterDrag;

const UserDot = ({ position }: { position: Position }) => {
  const { markers } = useContext(MapModelContext);
  const dot = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => markers.add(dot.current, position), [markers, position]);
  return (
    <div ref={dot} style={placeStyle}>
      <div style={dotStyle} />
    </div>
  );
};

const fill = { position: 'absolute', inset: 0, overflow: 'hidden' } as const;
const frameStyle = { ...fill, touchAction: 'none', userSelect: 'none' } as const;
const layerStyle = { position: 'absolute', left: 0, top: 0, willChange: 'transform' } as const;
const dotStyle = {
  flexShrink: 0,
  width: 14,
  height: 14,
  marginBottom: -10,
  border: '3px solid #fff',
  borderRadius: '50%',
  backgroundColor: '#2f83ff',
  boxShadow: '0 0 0 1px rgba(0, 0, 0, 0.15), 0 0 0 14px rgba(47, 131, 255, 0.18)',
} as const;
