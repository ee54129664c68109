export type SecureItemOptions = {
  /** Shown where the system asks the customer to prove who they are. */
  authenticationPrompt?: string;
  requireAuthentication?: boolean;
};
