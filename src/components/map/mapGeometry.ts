import type { Coordinates } from '@/core/store/slices/userSlice';

/** The whole world is so wide where it is farthest away, and twice as wide with each step closer. */
const WORLD = 256;
const RADIANS = Math.PI / 180;

const worldAt = (zoom: number) => WORLD * 2 ** zoom;

/** How close a map has to be for so many degrees to fill so many points. */
export const zoomFor = (points: number, degrees: number): number =>
  Math.floor(Math.log2((points * 360) / (WORLD * degrees)));

/** Flat maps stretch towards the poles. */
const stretched = (latitude: number) => Math.log(Math.tan(Math.PI / 4 + (latitude * RADIANS) / 2));

/** Where a place lies on a map, in points to the right of its middle and below it. */
export function offsetOnMap(center: Coordinates, place: Coordinates, zoom: number) {
  const world = worldAt(zoom);
  return {
    x: ((place.longitude - center.longitude) / 360) * world,
    y: ((stretched(center.latitude) - stretched(place.latitude)) / (2 * Math.PI)) * world,
  };
}

/** The place at such an offset from the middle. */
export function placeOnMap(
  center: Coordinates,
  { x, y }: { x: number; y: number },
  zoom: number,
): Coordinates {
  const world = worldAt(zoom);
  const height = stretched(center.latitude) - (y / world) * 2 * Math.PI;
  return {
    latitude: (2 * Math.atan(Math.exp(height)) - Math.PI / 2) / RADIANS,
    longitude: center.longitude + (x / world) * 360,
  };
}
