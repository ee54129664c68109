import { config } from '@/core/settings/config';
import type { Coordinates } from '@/core/store/slices/userSlice';

/** As wide as the service draws one, so that it covers a card of any width. */
export const WIDEST_MAP = 640;
/** About half a kilometer from top to bottom. */
const ZOOM = 15;

const DARK = [
  'element:geometry|color:0x1d2029',
  'element:labels.text.fill|color:0x9aa1b4',
  'element:labels.text.stroke|color:0x1d2029',
  'feature:road|element:geometry|color:0x343949',
  'feature:water|element:geometry|color:0x10131c',
  'feature:poi|element:labels|visibility:off',
  'feature:transit|visibility:off',
];

/** A picture of the surroundings of a place in the app's colors, `height` points high. */
export function mapPictureUrl(
  { latitude, longitude }: Coordinates,
  { height, hasPin, zoom = ZOOM }: { height: number; hasPin: boolean; zoom?: number },
): string {
  const center = `${latitude},${longitude}`;
  const query = new URLSearchParams({
    key: config.GOOGLE_API_KEY,
    center,
    zoom: String(zoom),
    size: `${WIDEST_MAP}x${height}`,
    scale: '2',
  });
  if (hasPin) query.append('markers', center);
  for (const style of DARK) query.append('style', style);
  return `${config.MAPS_API_URL}/staticmap?${query}`;
}
