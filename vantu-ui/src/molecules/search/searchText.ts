/** Finds all that a search passes over. */
export const NOT_SEARCHED = /[^\p{L}\p{N} ]/gu;

/** Without case, punctuation and accents: "lopez" finds "López", and any apostrophe "O’Reilly". */
export const toSearchText = (text: string): string =>
  text.normalize('NFD').replace(/\s/g, ' ').replace(NOT_SEARCHED, '').toLowerCase();
