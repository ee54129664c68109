/** What a text field shows of a typed value: no blank in front, never two in a row. */
export const inlineTrimming = (text: string | undefined): string | undefined =>
  text?.trimStart().replace(/ {2,}/g, ' ');
