type Replacement = { text: string; replaceChar: string; makeLowercase?: boolean };

export const replaceUnderScoresWithCharacter = ({
  text,
  replaceChar,
  makeLowercase = false,
}: Replacement): string => (makeLowercase ? text.toLowerCase() : text).split('_').join(replaceChar);
