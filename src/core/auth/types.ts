/** A token reply in the app's words. */
export type Auth0Token = {
  accessToken: string;
  /** Seconds. */
  expiresIn: number;
  refreshToken?: string;
  tokenType: string;
  /** Names separated by single blanks. */
  scope?: string;
  idToken?: string;
};
