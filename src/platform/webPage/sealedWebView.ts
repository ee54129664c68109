/** A page that leaves nothing behind on the device. */
export const KEEPS_NOTHING = {
  cacheEnabled: false,
  cacheMode: 'LOAD_NO_CACHE',
  incognito: true,
  startInLoadingState: true,
} as const;

/** A page that neither scrolls nor zooms by itself. */
export const FIXED = { scrollEnabled: false, setBuiltInZoomControls: false, textZoom: 100 };
