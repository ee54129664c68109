import { getFirstCharacter } from './getFirstCharacter';

/** A contact without a name goes by its number. */
const IS_NUMBER = /^[+(\d][\d\s().-]*$/;

/** An accent is taken off its letter, or "Émile" would begin with M. */
const firstLatinLetter = (name: string) => /[A-Za-z]/.exec(name.normalize('NFD'))?.[0] ?? '';

/** The app's typeface has only Latin letters; other scripts are left to the system's. */
export function sanitizeRecipientNameForMonogram(firstName = '', lastName = '') {
  const letters = firstLatinLetter(firstName) + firstLatinLetter(lastName);
  const sign = IS_NUMBER.test(firstName) ? '#' : getFirstCharacter(firstName);
  return {
    monogramName: (letters || sign).toUpperCase(),
    shouldUseSystemFont: !letters,
  };
}
