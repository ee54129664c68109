import { createSelector } from '@reduxjs/toolkit';
import { safeToCurrencyFormat } from '@/core/format/currency';
import type { RootState } from '@/core/store/rootReducer';
import { ASKED_ONCE } from '../constants/generalConstants';
import { CONSTANTS_BASE_URL } from '../constants/haldenConstants';
import { vantuHaldenApi } from '../families/vantuHaldenApi';
import type { SharedConstants } from './SharedConstants';

const constantsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getConstants: build.query<SharedConstants, void>({
      query: () => CONSTANTS_BASE_URL,
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const { useGetConstantsQuery } = constantsApi;
export const getSharedConstantsSelect = constantsApi.endpoints.getConstants.select();

/** Dollars. */
export const selectLoanLateFeeConstant = (state: RootState) =>
  getSharedConstantsSelect(state).data?.pos_loan?.late_fee;

const selectBankingConstants = (state: RootState) => getSharedConstantsSelect(state).data?.banking;

/** What savings earn with Plus, in percent; nothing where there is no such rate. */
export const selectPlusApy = (state: RootState): number | undefined =>
  Number(selectBankingConstants(state)?.apy_info?.savings?.plus?.apy) || undefined;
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

/** Fee of a push to a debit card, in percent. */
export const selectDebitOCTFeePercentageConstant = (state: RootState) =>
  selectBankingConstants(state)?.debit_oct_fee_percentage;
export const selectDebitOCTMinimumFeeConstant = (state: RootState) =>
  selectBankingConstants(state)?.debit_oct_minimum_fee;

/** There from the start, with its limits missing until they are loaded. */
export const selectOdfiPullUpperAndLowerLimits = createSelector(
  selectBankingConstants,
  (banking) => ({
    odfiPullTransfersUpperLimit: banking?.odfi_pull_transfers_upper_limit,
    odfiPullTransfersLowerLimit: banking?.odfi_pull_transfers_lower_limit,
  }),
);

export const selectGlobalTransferConstantsReceiverInfoValidation = (state: RootState) =>
  selectBankingConstants(state)?.global_transfer?.receiver_info_validation;

/** Gives a look-up from a US state's code to the regulator of money transfers there. */
export const makeSelectGlobalTransferStateRegulatorInfo = () =>
  createSelector(
    selectBankingConstants,
    (banking) => (stateCode: string) => banking?.global_transfer?.state_regulators?.[stateCode],
  );
