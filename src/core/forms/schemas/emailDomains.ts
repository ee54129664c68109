/** What follows the last at sign, in lower case. */
export const getDomainFromEmail = (email: string): string =>
  email.slice(email.lastIndexOf('@') + 1).toLowerCase();

/** What follows the last dot, as it was typed. */
export const getTopLevelDomainFromEmail = (email: string): string =>
  email.slice(email.lastIndexOf('.') + 1);

/** The list's entries begin with a dot. */
export const checkEmailDomain = (allowedTLDs: string[], email: string): boolean =>
  allowedTLDs.includes(`.${getTopLevelDomainFromEmail(email)}`);
