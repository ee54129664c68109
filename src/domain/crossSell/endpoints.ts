/** How our checking account stands beside those of other banks. */
export type BankComparison = {
  features: string[];
  banks: {
    name: string;
    is_ours?: boolean;
    /** One for each feature, in the same order. */
    values: (boolean | string)[];
  }[];
};
