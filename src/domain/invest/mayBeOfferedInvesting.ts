type Customer = {
  hasChecking: boolean;
  isLite: boolean;
  isAdult: boolean;
  hasInvesting: boolean;
  isInvestingOn: boolean;
};

export const mayBeOfferedInvesting = (customer: Customer): boolean =>
  customer.isInvestingOn &&
  customer.hasChecking &&
  !customer.isLite &&
  customer.isAdult &&
  !customer.hasInvesting;
