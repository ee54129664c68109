/** Commands about a customer's proof for a payment, by their `command_name`. */
export type VerificationCommands = {
  VANTU_TO_VANTU_CANCEL_CUSTOMER_VERIFICATION(payment: { vantu_to_vantu_id: string }): void;
  /** Sends the push to a card, with the code that was texted for it. */
  DEBIT_OCT_COMPLETE_CUSTOMER_VERIFICATION(proof: { debit_oct_out_id: string; otp: string }): void;
  DEBIT_OCT_RESEND_VERIFICATION_CODE(payment: { debit_oct_out_id: string }): void;
  DEBIT_OCT_CANCEL_CUSTOMER_VERIFICATION(payment: { debit_oct_out_id: string }): void;
};
