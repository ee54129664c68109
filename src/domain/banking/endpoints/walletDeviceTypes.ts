/** A debit card of another bank, saved for payments. */
export type WalletDevice = {
  device_id: string;
  /** "DEBIT" for debit cards. */
  device_type: string;
  info: {
    issuer?: string;
    last4?: string;
    display_name?: string;
    network?: string;
    /** "CHECKOUT" for cards that went through the checkout risk service. */
    verifier?: string;
    /** Numbers, as the card has them. */
    expiry_month?: number;
    expiry_year?: number;
  };
  device_status: { status: 'AVAILABLE' | 'UNAVAILABLE' | 'UPDATING' | 'REMOVED' };
};
