/** Direct deposit, and the numbers of the customer's accounts. */
export const directDepositScreens = {};
