/** Text shows in the device's own typeface until the font file is there. */
export const fontStack = (family: string): string =>
  `${family}, Kit-Fallback, system-ui, sans-serif`;
