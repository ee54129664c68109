/** Someone who is paid, listed where accounts are. */
export type TransferDestination = {
  name: string;
  address: { city?: string; state?: string };
};
