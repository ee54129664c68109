import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import { selectBankingConstants } from './selectBankingConstants';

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
  selectBankingConstants(state)?.global_transfer.receiver_info_validation;

/** Gives a look-up from a US state's code to the regulator of money transfers there. */
export const makeSelectGlobalTransferStateRegulatorInfo = () =>
  createSelector(
    selectBankingConstants,
    (banking) => (stateCode: string) => banking?.global_transfer.state_regulators[stateCode],
  );
