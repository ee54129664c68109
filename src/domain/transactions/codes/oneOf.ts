/** A test for texts of a fixed set; a missing text is none of them. */
export const oneOf =
  (...texts: string[]) =>
  (text: string | undefined): boolean =>
    text !== undefined && texts.includes(text);
