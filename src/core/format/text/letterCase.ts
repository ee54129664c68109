export const trimAndLowerCase = (text: string | null | undefined): string =>
  text?.trim().toLowerCase() ?? '';

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** Every word begins with a capital; the blanks between them stay as they are. */
export const toTitleCase = (text: string | undefined): string | undefined =>
  text?.split(' ').map(capitalize).join(' ');

/** As the title case, with white space tidied. */
export const toCamelCase = (text: string): string =>
  text.trim().split(/\s+/).map(capitalize).join(' ');

/** Changes the first letter only: to a capital, or away from one. */
export const toSentenceCase = (text: string, toLowerCase = false): string => {
  const first = text.charAt(0);
  return (toLowerCase ? first.toLowerCase() : first.toUpperCase()) + text.slice(1);
};
