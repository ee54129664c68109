import { ONBOARDING_WHO_AM_I_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { TAMLO_BASE_URL } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { findWalletDecision } from '../arrivals';
import {
  type CreatedHaldenReferral,
  type NewReferral,
  REFERRAL_PATHS,
  type ReferredApplication,
  type WalletDecision,
} from './endpoints';

const at = (path: string) => `/${TAMLO_BASE_URL}${path}`;
const ofReferral = (path: string, id: string) => `${at(path)}/${encodeURIComponent(id)}`;

/** Referrals at the wallet's own back end, which may take in those whom a partner sends. */
export const haldenPaymentsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Nothing sends this yet: referrals are still created and claimed at the general back end. */
    createTamloGrovaneReferral: build.mutation<CreatedHaldenReferral, NewReferral>({
      query: (body) => ({ url: at(REFERRAL_PATHS.REFERRALS), method: 'POST', body }),
    }),
    /** Nothing sends this yet. */
    claimTamloGrovaneReferral: build.mutation<void, { referral_id: string }>({
      query: ({ referral_id }) => ({
        url: ofReferral(REFERRAL_PATHS.REFERRALS, referral_id),
        method: 'PATCH',
      }),
      extraOptions: { showErrorModal: false },
    }),
    submitTamloApply: build.mutation<WalletDecision, ReferredApplication>({
      query: (body) => ({
        url: ofReferral(REFERRAL_PATHS.SUBMISSION, body.referral_id),
        method: 'POST',
        body,
        touches: [ONBOARDING_WHO_AM_I_CACHE_TAG],
        opens: () => ({ product: 'vantu_wallet' }),
        isDone: (store, hasYes) => findWalletDecision(body, store, hasYes),
      }),
      // Whoever applies is told by the page, which also knows if it arrived.
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useCreateTamloGrovaneReferralMutation,
  useClaimTamloGrovaneReferralMutation,
  useSubmitTamloApplyMutation,
} = haldenPaymentsApi;
