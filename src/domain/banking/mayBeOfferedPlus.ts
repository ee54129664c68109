type Customer = {
  hasChecking: boolean;
  isLite: boolean;
  isPlus: boolean;
  /** Their pay comes to the account already, which is what Plus takes. */
  isPaidHere: boolean;
};

export const mayBeOfferedPlus = (customer: Customer): boolean =>
  customer.hasChecking && !customer.isLite && !customer.isPlus && !customer.isPaidHere;
