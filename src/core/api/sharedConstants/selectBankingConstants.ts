import type { RootState } from '@/core/store/rootReducer';
import { getSharedConstantsSelect } from './getConstants';

export const selectBankingConstants = (state: RootState) =>
  getSharedConstantsSelect(state).data?.banking;
