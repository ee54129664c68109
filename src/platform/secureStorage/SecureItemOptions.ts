export type SecureItemOptions = {
  /** Shown where the system asks the customer to prove who they are. */
  authenticationPrompt?: string;
  requireAuthentication?: boolean;
  /** What a browser gives in place of the text once nobody has used it for a while, closed or not. */
  unused?: {
    text: string;
    /** Whether what opens the text that lies there may open this one, too. Otherwise it may be known to others. */
    keepsKey: boolean;
  };
};
