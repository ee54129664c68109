/** How two texts are compared that people typed. */
export const trimAndLowerCase = (text: string | undefined): string =>
  text?.trim().toLowerCase() ?? '';
