import { isWeb } from '@/platform/os';

/** Only browsers load a page anew, and some refuse to keep anything for it. */
function withTab<Result>(use: (storage: Storage) => Result): Result | undefined {
  try {
    return isWeb() ? use(window.sessionStorage) : undefined;
  } catch {
    return undefined;
  }
}

/** A text that outlives its page, but not the browser's tab. */
export const keepInTab = (key: string) => ({
  keep: (text: string) => withTab((storage) => storage.setItem(key, text)),
  read: () => withTab((storage) => storage.getItem(key)) ?? undefined,
  forget: () => withTab((storage) => storage.removeItem(key)),
});
