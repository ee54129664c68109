import { useWindow } from './useWindow';

/** No phone is narrower. In a browser, a window is for who has enlarged its page to read it. */
export const LEAST_WIDTH = 272;

export const useIsEnlarged = () => useWindow(({ width }) => width < LEAST_WIDTH);
