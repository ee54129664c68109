/** How the first bytes of each kind of image read in base64. */
const SIGNATURES = [
  ['R0lGODdh', 'image/gif'],
  ['R0lGODlh', 'image/gif'],
  ['iVBORw0KGgo', 'image/png'],
  ['/9j/', 'image/jpg'],
  ['SUkqA', 'image/tiff'],
  ['TU0AK', 'image/tiff'],
] as const;

export const getMimeType = (base64?: string): string | undefined =>
  SIGNATURES.find(([start]) => base64?.startsWith(start))?.[1];
