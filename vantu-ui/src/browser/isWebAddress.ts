/** Addresses also come from outside: any other kind could run code in the app or open another app. */
export const isWebAddress = (url?: string | null): url is string =>
  /^\s*https?:\/\//i.test(url ?? '');
