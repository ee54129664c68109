import { getSharedConstantsSelect } from '@/core/api/sharedConstants/sharedConstantsApi';
import type { RootState } from '@/core/store/rootReducer';

export const selectWalletConstants = (state: RootState) =>
  getSharedConstantsSelect(state).data?.wallet;

/** Each gives nothing while the constants are missing. */
export const selectTamloVantuCashInterstitialBenefits = (state: RootState) =>
  selectWalletConstants(state)?.tamlo_vantu_cash_cross_sell_interstitial_benefits;
export const selectTamloVantuCashInterstitialBenefitsV2 = (state: RootState) =>
  selectWalletConstants(state)?.tamlo_vantu_cash_cross_sell_interstitial_benefits_v2;
