import type { Call } from '../../framework/route.ts';

const GROUND = '#1d2029';
const STREET = '#343949';
const PARK = '#1f2f2b';
const PIN = '#ea4335';
const TILE = 90;

/** A town of straight streets around a place, in the size that was asked for. */
export function mapPicture({ query }: Call): Response {
  const [width = 640, height = 160] = (query.size ?? '').split('x').map(Number);
  const [latitude = 0, longitude = 0] = (query.center ?? '').split(',').map(Number);
  // Another place lies elsewhere between its streets.
  const shift = { x: shiftOf(longitude), y: shiftOf(latitude) };
  const x = width / 2;
  const y = height / 2;
  const pin = query.markers
    ? `<path d="M${x} ${y}c-3-9-10-12-10-21a10 10 0 0 1 20 0c0 9-7 12-10 21" fill="${PIN}"/>
       <circle cx="${x}" cy="${y - 21}" r="4" fill="#7b1710"/>`
    : '';
  return new Response(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
      <pattern id="town" width="${TILE}" height="${TILE}" patternUnits="userSpaceOnUse"
        patternTransform="translate(${shift.x} ${shift.y}) rotate(-12)">
        <path d="M0 8H${TILE}M8 0V${TILE}" stroke="${STREET}" stroke-width="9"/>
        <path d="M0 50H${TILE}M56 8V50" stroke="${STREET}" stroke-width="4"/>
        <path d="M14 56h36v28H14z" fill="${PARK}"/>
      </pattern>
      <rect width="100%" height="100%" fill="${GROUND}"/>
      <rect width="100%" height="100%" fill="url(#town)"/>
      ${pin}
    </svg>`,
    { headers: { 'content-type': 'image/svg+xml' } },
  );
}

const shiftOf = (degrees: number) => Math.round((Math.abs(degrees) * 1000) % TILE);
