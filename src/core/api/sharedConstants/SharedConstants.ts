type DeliveryDays = { estimated_days_min: number; estimated_days_max: number };

type NameRule = {
  /** Decimal text. */
  min_length: string;
  max_length: string;
  regex: string;
};

export type ReceiverInfoValidation = Partial<
  Record<'first_name' | 'middle_name' | 'last_name' | 'second_last_name', NameRule>
>;

export type StateRegulator = { display_name: string; phone: string; url: string };

/** What savings earn with the plus status and without; rates in percent. */
export type ApyInfo = {
  savings?: {
    plus?: { apy?: number };
    /** How many times as much direct deposits make them earn. */
    basic?: { dd_to_non_dd_apy_ratio?: number };
  };
  pay_autosave?: { basic?: { apy?: number } };
};

/** Figures of the banking product; amounts are dollars. */
export type BankingConstants = {
  min_monthly_direct_deposit: number;
  min_monthly_balance: number;
  apy_info?: ApyInfo;
  saving_pocket_apy_max: string;
  debit_oct_fee_percentage: number;
  debit_oct_minimum_fee: number;
  odfi_pull_transfers_upper_limit: number;
  odfi_pull_transfers_lower_limit: number;
  max_number_of_user_generated_pockets: number;
  global_transfer?: {
    receiver_info_validation?: ReceiverInfoValidation;
    /** Keyed by the two letters of a US state. */
    state_regulators?: Partial<Record<string, StateRegulator>>;
  };
};

/**
 * Figures the back end sets for everyone, in a section per product. A product that reads more of its
 * section adds the members: `declare module '@/core/api/sharedConstants/SharedConstants'`.
 */
export interface SharedConstants {
  banking?: BankingConstants;
  bank_transfers?: DeliveryDays;
  odfi_push_transfers?: DeliveryDays;
  /** Dollars. */
  pos_loan?: { late_fee: number };
  /** The cost is that of a month, in cents. */
  wireless?: { plan_cost: number; plan_name: string };
}
