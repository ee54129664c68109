export const OVERLAY_HOST = 'overlays';
