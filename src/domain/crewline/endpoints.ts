export const CREWLINE_BASE_URL = 'crewline';

/** Below `CREWLINE_BASE_URL` of the Halden services. */
export const CREWLINE_PATHS = {
  HEALTH: '/health',
  EARN: '/customer/earn',
  ADVANCE_ELIGIBILITY: '/customer/advance-eligibility',
  FENNIX: '/fennix',
} as const;

/** Of the workplace service itself. */
export const ADVANCING_PATHS = {
  ELIGIBILITY: '/advancing/advanceEligibility',
  CREATE: '/advancing/createAdvance',
} as const;

export type AdvancingEligibilityStatus =
  | 'UNDEFINED'
  | 'ELIGIBLE'
  | 'UNQUALIFIED'
  | 'UNVERIFIED'
  | 'UNAVAILABLE_NO_ADVANCES_REMAINING'
  | 'UNAVAILABLE_NETPAY_LESS_THAN_MINIMUM'
  | 'UNAVAILABLE_INSUFFICIENT_ADVANCE_AMOUNT';

/** How much of the pay earned so far the customer may have now. */
export type CrewlineAdvanceEligibility = {
  advancingEligibilityStatus: AdvancingEligibilityStatus;
  /** Cents. */
  advanceMinimum: number;
  advanceMaximum: number;
  advancesRemaining: number;
  unlimitedAdvances: boolean;
};

/** What the customer has earned since the last payday. */
export type CrewlineEarnings = {
  /** Once a paystub is final, nothing more is added to it. */
  paystubStatus: 'PENDING' | 'FINAL';
  /** Cents. */
  netEarnings: number;
  /** A day. */
  payDate: string;
};

/**
 * How an advance is paid: to a linked bank slowly or at once, in cash at the partner's desk, to a card,
 * or into the customer's checking account in the app.
 */
export type PaymentMethod = 'ACH' | 'RTP' | 'D2C' | 'CARD' | 'VANTU_TRANSFER';

type Device = { id?: string };

/** An offer of an advance on one paycheck. Amounts are cents. */
export type AdvanceOffer = {
  token?: string;
  payment: {
    methodOptions: {
      paymentMethod: PaymentMethod;
      paymentDevices: Device[];
      fee: number;
      arrivalDate: string;
    }[];
  };
  repayment: {
    paymentDevice?: Device;
    /** Each one a way to pay back; its events are the days on which pay is kept. */
    installmentOptions?: { events: { date: string }[] }[];
  };
};

export type Paystub = { id: string; advancingPosition?: { offer?: AdvanceOffer } };

export type FennixDataReply = { data: { customer: { currentPaystub?: Paystub } } };

export type AdvanceCreateBody = {
  input: {
    clientMutationId: '';
    offerToken: string;
    /** Cents, as the fee is. */
    amount: number;
    fee: number;
    paymentDeviceID: string;
    paystubID: string;
    repaymentDeviceID: string;
    expectedDeliveryDate: string;
    authorization: { title: string; text: string; buttonText: string };
    featureVariant: 'TAMLO';
  };
};

export type AdvanceCreateReply = { data?: { advanceCreate?: { advance?: { id?: string } } } };

/** In which period the number of advances is limited. */
export type AdvanceInterval = 'UNDEFINED' | 'PAY_PERIOD' | 'WEEK' | 'DAY';

export type FennixAuthorizationTerm = {
  title: string;
  /** Markdown in which a single asterisk stands for emphasis, and two placeholders for an advance. */
  text: string;
  url: string;
  /** Whether the customer reads it where the advance is confirmed, or behind a link. */
  displayType: 'UNDEFINED' | 'INLINE' | 'LINK';
  /** What stands in the text for the advance's amount. */
  placeholderAmount: string;
  /** What stands in it for the end of the account's number. */
  placeholderLast4: string;
};

/** What the workplace service says of the next advance. Amounts are dollars; its replies have cents. */
export type FennixAdvanceEligibility = {
  advancingEligibilityStatus: AdvancingEligibilityStatus;
  advanceInterval: AdvanceInterval;
  advanceMinimum: number;
  advanceMaximum: number;
  /** In the period so far. */
  advancedAmountDeposited: number;
  netPaySoFar: number;
  minNetPay: number;
  /** Of the net pay; a fraction. The service writes it in percent. */
  maxAdvanceablePercent: number;
  advancesRemaining: number;
  totalAdvancesAllowed: number;
  unlimitedAdvances: boolean;
  /** A day. */
  payDate: string;
  advancePeriodEndDate: string;
  authorizationTerms: FennixAuthorizationTerm[];
  advanceInfoDisclosure: string[];
};

export type FennixAdvanceEligibilityReply = {
  [Field in keyof FennixAdvanceEligibility]?: FennixAdvanceEligibility[Field] | null;
};

export type CreateAdvanceRequest = {
  /** Dollars for the caller, cents on the way. */
  amount: number;
  clientAuthorization: {
    acceptedTerms: FennixAuthorizationTerm[];
    signatureURL: string;
    buttonText: string;
  };
};
