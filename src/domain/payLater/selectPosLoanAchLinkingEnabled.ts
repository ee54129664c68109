import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { payLaterApi } from './payLaterApi';

/** Whether loans can be paid from an account at another bank. Home keeps the answer loaded. */
export function selectPosLoanAchLinkingEnabled(state: RootState): boolean {
  const select = payLaterApi.endpoints.getPosLoanFeatures.select({ userId: selectUserId(state) });
  return select(state).data?.ACH_LINKING === 'AVAILABLE';
}
