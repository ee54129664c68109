export const addApostropheToString = (name: string): string =>
  name.length < 2 ? name : `${name}'s`;
