import { getFirstCharacter } from './getFirstCharacter';

const firstLatinLetter = (name: string) => /[A-Za-z]/.exec(name)?.[0] ?? '';

/** The app's typeface has only Latin letters; other scripts are left to the system's. */
export function sanitizeRecipientNameForMonogram(firstName = '', lastName = '') {
  const letters = firstLatinLetter(firstName) + firstLatinLetter(lastName);
  return {
    monogramName: (letters || getFirstCharacter(firstName)).toUpperCase(),
    shouldUseSystemFont: !letters,
  };
}
