import { addStrings } from '@/core/strings/stringTable';

addStrings({
  map: 'Map',
  mapCloser: 'Zoom in',
  mapFarther: 'Zoom out',
});
