import type { ApplicationAddress } from '@/core/profile/types';

/** Below `INVEST_HALDEN_BASE_URL`. */
export const INVEST_ACCOUNT_USER_PATH = '/accounts/users';

/** The brokerage's record of the customer. */
export type InvestAccountUser = {
  employer_address?: Omit<ApplicationAddress, 'country_code'>;
};
