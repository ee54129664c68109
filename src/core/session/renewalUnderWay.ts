import type { Session } from './types';

type Renewal = { refreshToken: string; session: Promise<Session | undefined> };

let underWay: Renewal | undefined;

/** Whoever needs the same renewal shares it: a refresh token may work only once. */
export function shareRenewal(
  refreshToken: string,
  renew: () => Promise<Session | undefined>,
): Promise<Session | undefined> {
  if (underWay?.refreshToken === refreshToken) return underWay.session;
  const renewal = { refreshToken, session: renew() };
  underWay = renewal;
  const forget = () => {
    if (underWay === renewal) underWay = undefined;
  };
  renewal.session.then(forget, forget);
  return renewal.session;
}

export async function waitForRenewal(): Promise<void> {
  while (underWay) await underWay.session.catch(() => {});
}
