import type { RootState } from '@/core/store/rootReducer';
import { getSharedConstantsSelect } from './getConstants';

/** Dollars. */
export const selectLoanLateFeeConstant = (state: RootState) =>
  getSharedConstantsSelect(state).data?.pos_loan?.late_fee;
