import { calculateEditDistance } from './calculateEditDistance';
import { getDomainFromEmail } from './emailDomains';

export type KnownDomains = {
  /** Of common mail providers. */
  commonDomainNames?: string[];
  /** Misspelt ones, in lower case. */
  commonDomainNameTypos?: string[];
};

const stemOf = (domain: string) => domain.replace(/\..*/, '');

const isNearly = (one: string, other: string) => [1, 2].includes(calculateEditDistance(one, other));

/**
 * Whether an e-mail seems to misspell the domain of a common provider. The providers' own names are
 * often as close to each other, so a listed domain is always right.
 */
export function checkKnownDomainsTypo(
  { commonDomainNames = [], commonDomainNameTypos = [] }: KnownDomains,
  email: string,
): boolean {
  const domain = getDomainFromEmail(email);
  const known = commonDomainNames.map((name) => name.toLowerCase());
  if (known.includes(domain)) return false;
  return (
    commonDomainNameTypos.includes(domain) ||
    known.some((name) => isNearly(name, domain) || isNearly(stemOf(name), stemOf(domain)))
  );
}
