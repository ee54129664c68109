import { isWeb } from '@/platform/os';

const KEY = 'loan-at-till';

/** Only browsers load a page anew, and some refuse to keep anything for it. */
function withTab<Result>(use: (storage: Storage) => Result): Result | undefined {
  try {
    return isWeb() ? use(window.sessionStorage) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The loan whose barcode is shown in this tab: whoever loads the page anew is led back to it, once they have
 * proved again who they are.
 */
export const loanAtTill = {
  keep: (loanId: string) => withTab((storage) => storage.setItem(KEY, loanId)),
  read: () => withTab((storage) => storage.getItem(KEY)) ?? undefined,
  forget: () => withTab((storage) => storage.removeItem(KEY)),
};
