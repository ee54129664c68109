import type { RootState } from '@/core/store/rootReducer';
import { getSharedConstantsSelect } from './getConstants';

const selectBanking = (state: RootState) => getSharedConstantsSelect(state).data?.banking;

export const selectApyConstants = (state: RootState) => selectBanking(state)?.apy;
export const selectSavingPocketApyMaxConstant = (state: RootState) =>
  selectBanking(state)?.saving_pocket_apy_max;
export const selectMaxNumberOfUserGeneratedPockets = (state: RootState) =>
  selectBanking(state)?.max_number_of_user_generated_pockets;
