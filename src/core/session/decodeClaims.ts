import { jwtDecode } from 'jwt-decode';

/** What an access token says; throws when it isn't one. The back end is who checks its signature. */
export const decodeClaims = (accessToken: string) =>
  jwtDecode<Record<string, string | undefined>>(accessToken);
