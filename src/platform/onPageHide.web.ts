import type { onPageHide as OnPageHide } from './onPageHide';

export const onPageHide: typeof OnPageHide = (listener) => {
  window.addEventListener('pagehide', listener);
  return () => window.removeEventListener('pagehide', listener);
};
