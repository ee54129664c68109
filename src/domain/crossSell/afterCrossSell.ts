import { selectIsWalletAndDDAOnlyUser } from '@/core/enrollments/enrollmentSelectors';
import type { RootState } from '@/core/store/rootReducer';
import { selectBanking } from '@/domain/banking/bankingSlice';

/** Whoever came from the wallet has just opened their account, and may get to know it before they hear of more. */
export const selectUserCrossSoldFromTamloThisSession = (state: RootState): boolean =>
  selectBanking(state).afterCrossSellMetadata?.crossSellEntryPoint !== undefined &&
  selectIsWalletAndDDAOnlyUser(state);
