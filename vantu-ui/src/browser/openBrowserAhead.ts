import { openUrlInBrowser } from './openUrlInBrowser';

/** For a page whose address is yet to be asked for: gives the function that opens it, or nothing without one. */
export const openBrowserAhead = (): ((url?: string) => void) => openUrlInBrowser;
