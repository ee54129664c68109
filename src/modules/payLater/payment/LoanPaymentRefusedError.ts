/** The lender says why, in words for the customer. No money has moved. */
export class LoanPaymentRefusedError extends Error {
  constructor(
    readonly title: string,
    readonly text: string,
  ) {
    super('The lender refused the payment');
    this.name = 'LoanPaymentRefusedError';
  }
}
