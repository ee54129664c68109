/** What a phone's wallet gives once the customer has agreed to pay. It pays once, and is a secret. */
export type WalletPayment = { token: string };
