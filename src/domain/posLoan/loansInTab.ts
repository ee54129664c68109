import { isWeb } from '@/platform/os';

/** Only browsers load a page anew, and some refuse to keep anything for it. */
function withTab<Result>(use: (storage: Storage) => Result): Result | undefined {
  try {
    return isWeb() ? use(window.sessionStorage) : undefined;
  } catch {
    return undefined;
  }
}

const keepLoanAs = (key: string) => ({
  keep: (loanId: string) => withTab((storage) => storage.setItem(key, loanId)),
  read: () => withTab((storage) => storage.getItem(key)) ?? undefined,
  forget: () => withTab((storage) => storage.removeItem(key)),
});

/**
 * What somebody applied for at a till, until they have paid with it: whoever loads the page anew goes on with it,
 * once they have proved again who they are.
 */
export const loanAtTill = keepLoanAs('loan-at-till');

/** The same of a loan that was taken in the app, which has its own way back to the barcode. */
export const inAppLoanAtTill = keepLoanAs('in-app-loan-at-till');

/** What was taken in this tab: before its shopper has signed in again, nobody can read how that went. */
export const loanTaken = keepLoanAs('loan-taken');
