import { MapEngine } from './MapEngine';
import { fitRegion, toRegion } from './mercator';

const city = { latitude: 52, longitude: 5, latitudeDelta: 0.1, longitudeDelta: 0.1 };

test('a flight that ends below another screen ends at what the map will show', async () => {
  const engine = new MapEngine();
  engine.resize({ width: 400, height: 400 });
  const ended = new Promise((resolve) => engine.onRest(resolve));
  engine.fly((size) => fitRegion(city, size), { duration: 20 });
  engine.resize({ width: 0, height: 0 });
  await ended;
  expect(toRegion(engine.camera, engine.size).latitudeDelta).toBeCloseTo(0.1);
});
