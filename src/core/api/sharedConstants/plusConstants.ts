import { safeToCurrencyFormat } from '@/core/format/currency';
import type { RootState } from '@/core/store/rootReducer';
import { selectBankingConstants } from './selectBankingConstants';

export const selectApyConstants = (state: RootState) => selectBankingConstants(state)?.apy;
export const selectSavingPocketApyMaxConstant = (state: RootState) =>
  selectBankingConstants(state)?.saving_pocket_apy_max;
export const selectMaxNumberOfUserGeneratedPockets = (state: RootState) =>
  selectBankingConstants(state)?.max_number_of_user_generated_pockets;

const toDollars = (value?: number) =>
  value === undefined ? undefined : safeToCurrencyFormat({ value, includeCents: false });

/** What a customer must receive or hold a month for the plus status and its overdraft. */
export const selectMinMonthlyDDFormatted = (state: RootState) =>
  toDollars(selectBankingConstants(state)?.min_monthly_direct_deposit);
export const selectMinMonthlyBalanceFormatted = (state: RootState) =>
  toDollars(selectBankingConstants(state)?.min_monthly_balance);
