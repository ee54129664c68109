import { offsetOnMap, placeOnMap, zoomFor } from './mapGeometry';

const CENTER = { latitude: 36.19, longitude: -94.13 };

test('a place lies where its distance puts it, and is found there again', () => {
  const north = { latitude: 36.2, longitude: -94.13 };
  const { x, y } = offsetOnMap(CENTER, north, 12);
  expect(x).toBe(0);
  // A hundredth of a degree is 1.11 km, and a point is 30.8 m there.
  expect(y).toBeCloseTo(-36.1, 0);
  const found = placeOnMap(CENTER, { x, y }, 12);
  expect(found.latitude).toBeCloseTo(north.latitude, 9);
  expect(found.longitude).toBeCloseTo(north.longitude, 9);
});

test.each([
  [100, 0.05],
  [300, 0.1],
])('in %d points there is room for %d degrees', (points, degrees) => {
  const zoom = zoomFor(points, degrees);
  const shown = placeOnMap({ latitude: 0, longitude: 0 }, { x: points, y: 0 }, zoom).longitude;
  expect(shown).toBeGreaterThanOrEqual(degrees);
  expect(shown).toBeLessThan(2 * degrees);
});
