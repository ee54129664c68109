/** Whole, also where it takes two code units. */
export const getFirstCharacter = (text: string): string => [...text][0] ?? '';
