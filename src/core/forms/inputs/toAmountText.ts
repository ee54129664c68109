/** Dollars with at most two digits for the cents. */
export const toAmountText = (text: string): string =>
  /^\d{0,6}(\.\d{0,2})?/.exec(text.replace(/[^\d.]/g, ''))?.[0] ?? '';
