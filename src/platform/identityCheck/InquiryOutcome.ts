/** An identity check that the back end has prepared with the firm that carries it out. */
export type Inquiry = {
  inquiryId: string;
  /** Lets this device take part in it. */
  sessionToken: string;
};

/** How the customer came back from the check. */
export type InquiryOutcome =
  | { type: 'complete'; status: string }
  | { type: 'cancelled'; sessionToken?: string }
  | { type: 'error'; message?: string; code?: string };

export const NO_SERVICE: InquiryOutcome = {
  type: 'error',
  message: 'This build has no identity-check service',
};
