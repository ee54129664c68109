export const hasScope = (scopeName: string, scopes: string | undefined): boolean =>
  scopes?.split(' ').includes(scopeName) ?? false;
