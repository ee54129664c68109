const BASE = '/global-transfer';

/** What the banking service tells of transfers abroad, below `BANKING_BASE_URL`. Its commands are below. */
export const GLOBAL_TRANSFER_PATHS = {
  COUNTRIES: `${BASE}/countries`,
  COUNTRY_METADATA: `${BASE}/countries/:countryCode/metadata`,
  CURRENCIES: `${BASE}/currencies`,
  /** Takes the destination and how the money is delivered. */
  DEPOSIT_FIELDS: `${BASE}/deposit-fields`,
  /** Takes `global_transfer_id`: larger transfers ask for more. */
  DILIGENCE: `${BASE}/diligence`,
  SHORTCUTS: `${BASE}/shortcuts`,
  /** Takes `start_date` and `end_date`. */
  HISTORY: `${BASE}/history`,
  CANCELLATION_REASONS: `${BASE}/cancellation-reasons`,
  LIMITS: `${BASE}/limits`,
} as const;

/** How far money sent abroad has come. */
export type GlobalTransferStatus = 'STARTED' | 'PENDING' | 'COMPLETED' | 'CANCELED';

export type CurrencyAmount = { value: number; currency_code: string };

/** Money sent abroad, as its transaction tells of it. */
export type GlobalTransferDetails = {
  reference_number: string;
  status: GlobalTransferStatus;
  status_updated_at?: string;
  /** How the money reaches the receiver, such as "WILL_CALL" or "BANK_DEPOSIT". */
  service_option_code: string;
  /** The bank, wallet or chain of shops that pays it out. */
  service_option_routing_name?: string;
  expected_delivery_date?: string;

  receiver_name?: string;
  destination_country_name?: string;
  /** What the customer paid; the total is the amount and the fees. */
  send_amount?: Partial<Record<'amount' | 'fees' | 'total', CurrencyAmount>>;
  /** What arrives; the total is the amount less the fees. */
  receive_amount?: Partial<Record<'amount' | 'fees' | 'total', CurrencyAmount>>;
  /** What one dollar buys. */
  fx_rate?: number;
};

export type GlobalTransferCurrency = { code: string; name: string };
/** What one dollar buys at the moment. A transfer's own rate is that of its quote. */
export type GlobalTransferFxRate = { currency_code: string; rate: number };

export type GlobalTransferCountry = {
  /** Of three letters, as in addresses. */
  code: string;
  name: string;
  /** Address of an image. */
  flag?: string;
  /** In place of the flag where that doesn't load. */
  emoji: string;
  phone_dial_codes?: string[];
  default_currency: string;
  receive_currencies?: GlobalTransferCurrency[];
  /** The provider pays out by the rules of each state or province. */
  requires_subdivision_code: boolean;
  fx_rates?: GlobalTransferFxRate[];
  /** Among those that most customers send to. */
  is_popular?: boolean;
};
export type GlobalTransferCountriesReply = { countries?: GlobalTransferCountry[] };

/** The code begins with that of the country: "CAN-ON". */
export type GlobalTransferCountrySubdivision = { code: string; name: string };
export type GlobalTransferCountryMetadata = { subdivisions?: GlobalTransferCountrySubdivision[] };

export type ReceiverName = {
  first_name: string;
  middle_name?: string;
  last_name: string;
  second_last_name?: string;
};

/** How money reaches a receiver; a new code may come at any time. */
export const GLOBAL_TRANSFER_SERVICE_OPTION_CODE = {
  CashPickupAnyMerchant: 'WILL_CALL',
  CashPickupNetworkMerchant: 'WILLCALL_TO',
  BankDeposit: 'BANK_DEPOSIT',
  MobileWalletDeposit: 'DIRECT_TO_ACCT',
  HomeDelivery: 'HOME_DELIVERY',
} as const;

export type GlobalTransferQuoteBy = 'SEND_AMOUNT' | 'RECEIVE_AMOUNT';

export type GlobalTransferQuoteRequest = {
  destination_country_code: string;
  destination_country_subdivision_code?: string;
  receive_currency_code: string;
  quote_by: GlobalTransferQuoteBy;
  promotion_codes?: string[];
  /** Dollars when quoting by what is sent, else in the currency that is received. */
  amount: CurrencyAmount;
};

/** One way to deliver the money, and what it costs. */
export type GlobalTransferServiceOption = {
  /** Names this offer in the commands that follow. It is good for one transfer. */
  transaction_id: string;
  service_option_code: string;
  service_option_name: string;
  service_option_category_name: string;
  /** The shops, bank, wallet or courier; none for cash at any location. */
  service_option_routing_code?: string;
  service_option_routing_name?: string;
  /** The discount is taken off the fees already. */
  send_amount: Record<'amount' | 'fees' | 'total', CurrencyAmount> & {
    discounts_applied?: { total_discount?: { value: number } };
  };
  receive_amount: Record<'amount' | 'fees' | 'total', CurrencyAmount> & {
    fx_rate: number;
    /** The provider settles the rate when it pays out. */
    fx_rate_estimated?: boolean;
  };
  /** The day by which the money is there. */
  expected_payout_date?: string;
  transaction_fee_discount_id?: string;
};
export type GlobalTransferQuoteReply = { transactions?: GlobalTransferServiceOption[] };

export type EnumerationItem = { value: string; description: string };

/** One thing that the provider must know to pay out, which may change without a new app. */
export type GlobalTransferDepositField = {
  /** Its first segment says whose it is: "targetAccount" or "receiver". */
  key: string;
  data_type?: string | null;
  field_min?: number | string;
  field_max?: number | string;
  regex?: string;
  enumeration_item?: EnumerationItem[];
  field_label?: string;
  required?: boolean;
};
export type GlobalTransferDepositFieldsRequest = {
  destination_country_code: string;
  service_option_code: string;
  service_option_routing_code: string;
};
export type GlobalTransferDepositFieldsReply = { fields?: GlobalTransferDepositField[] };

/** A question about the transfer, by the provider's own short name for it. */
export type GlobalTransferDiligenceField = {
  key: string;
  /** One without a value is answered by its description. */
  options: (Pick<EnumerationItem, 'description'> & Partial<EnumerationItem>)[];
};
export type GlobalTransferDiligenceReply = { fields?: GlobalTransferDiligenceField[] };

export type TargetAccountEntry = { key: string; value: string; description?: string };

export type GlobalTransferReceiver = {
  name: ReceiverName;
  phone_number?: { number: string; country_dial_code: string };
  address?: {
    line1?: string;
    line2?: string;
    line3?: string;
    city?: string;
    country_code?: string;
    /** A number, unless that would lose a letter or a zero. */
    postal_code?: number | string;
  };
};

/** All that is known of a transfer so far: an update takes the place of the one before. */
export type GlobalTransferUpdate = {
  transaction_id: string;
  destination_country_code: string;
  destination_country_subdivision_code?: string;
  destination_country_subdivision_name?: string;
  service_option_code: string;
  service_option_routing_code?: string;
  service_option_routing_name?: string;
  send_amount: CurrencyAmount;
  receive_currency_code: string;
  receiver: GlobalTransferReceiver;
  target_account?: TargetAccountEntry[];
  /** An account to which money was sent before, in place of its details. */
  target_account_profile_id?: string;
  diligence?: { key: string; value: string }[];
  transaction_fee_discount_id?: string;
};

export type GlobalTransferOrder = {
  global_transfer_id: string;
  transaction_id: string;
  pocket_id?: string;
  transaction_fee_discount_id?: string;
  verification_metadata?: { verification_type: 'OTP'; verification_data: { otp: string } };
};

/** With the reference number the receiver collects the cash: it is for nobody else's eyes. */
export type GlobalTransferReceipt = { reference_number: string; expected_payout_date?: string };

/** Commands about transfers abroad, by their `command_name`. */
export type GlobalTransferCommands = {
  /** Gives what the money can do. Nothing moves, and nothing is kept but the offers. */
  START_GLOBAL_TRANSFER(quote: GlobalTransferQuoteRequest): GlobalTransferQuoteReply;
  /** Every update of one offer belongs to the same transfer. */
  UPDATE_GLOBAL_TRANSFER(update: GlobalTransferUpdate): { global_transfer_id: string };
  /** Moves the money, after a code where one is asked for. An offer is spent by it. */
  COMPLETE_GLOBAL_TRANSFER(order: GlobalTransferOrder): GlobalTransferReceipt;
  /** The customer's record has the profile some moments later. */
  GLOBAL_TRANSFER_CREATE_CONSUMER_PROFILE(): void;
  /** The money comes back to the pocket it left. */
  CANCEL_GLOBAL_TRANSFER(transfer: { reference_number: string; reason: string }): void;
};

/** Somebody or some place to send to with one press; a new type may come at any time. */
export type GlobalTransferShortcut =
  | {
      type: 'RECENT_RECIPIENT';
      monogram_color_name?: string | null;
      receiver: ReceiverName;
      destination_country_code: string;
      send_amount: CurrencyAmount;
      receive_currency_code: string;
      service_option_code: string;
      service_option_routing_code?: string;
      target_account_profile_id?: string;
      target_account_display_number?: string;
    }
  | {
      type: 'RECENT_COUNTRY';
      emoji: string;
      flag?: string;
      display_name: string;
      destination_country_code: string;
    }
  | { type: 'COMMON_COUNTRY'; emoji: string; flag?: string; display_name: string; code: string };
export type GlobalTransferShortcutsReply = { shortcuts?: GlobalTransferShortcut[] };

export type GlobalTransferHistoryEntry = {
  status?: GlobalTransferStatus;
  destination_country_code: string;
  receiver: ReceiverName;
  service_option_code: string;
  service_option_routing_code?: string;
  service_option_routing_name?: string;
  /** The last digits of that account are told by the shortcut to its owner. */
  target_account_profile_id?: string;
};
export type GlobalTransferHistoryReply = {
  consumer_transaction_history?: GlobalTransferHistoryEntry[];
};

/** Dollars, or a number of transfers; the description is written for the customer. */
export type GlobalTransferLimit = { amount?: number; remaining?: number; description?: string };
/** Of the last thirty days and the last twenty-four hours. */
export type GlobalTransferSendLimits = Partial<
  Record<
    'thirty_day' | 'twenty_four_hour',
    { amount_limit?: GlobalTransferLimit; velocity_limit?: GlobalTransferLimit }
  >
>;

/** What the partner's desk has typed in for a customer who came to send money from there. */
export type QuilletRecipient = {
  destination_country_code: string;
  quote_by: GlobalTransferQuoteBy;
  amount: { value: number };
  service_option_code: string;
  recipient: { name: ReceiverName };
};
