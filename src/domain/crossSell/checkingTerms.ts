import { useEffect, useEffectEvent, useState } from 'react';
import {
  selectHasEnrollments,
  selectIsCreditCardUser,
  selectIsCreditInsightsUser,
  selectIsLoansUser,
  selectIsPayLaterUser,
} from '@/core/enrollments/enrollmentSelectors';
import { selectDDAPartnerBank } from '@/core/onboarding/onboardingSelectors';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import {
  filterForRequiredTCS,
  getUserTermsAndConditionsSelect,
  shouldGetTCsForDDACrossSell,
  useLazyGetUserTermsAndConditionsQuery,
} from '@/core/products/termsAndConditions';
import {
  getProfileUserOnboardingQuerySelect,
  getProfileUserSelect,
} from '@/core/profile/profileQueries';
import { ProfilePIIUpdateStatus } from '@/core/profile/types';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  applicationsApi,
  useLazyGetRequiredTermsAndConditionsQuery,
} from '@/domain/onboarding/applicationsApi';
import { crossSellBankingLogger as logger } from './crossSellLogger';
import { useAssignPartnerBank } from './partnerBank';

/**
 * Whether the terms of a checking account are shown with its offer. Those whose identity is on file
 * are a page away from agreeing to them.
 */
export function selectShouldGetTCsForDDACrossSell(state: RootState): boolean {
  const profile = getProfileUserSelect(state) ?? getProfileUserOnboardingQuerySelect(state);
  const piiUpdateStatus = profile?.pii_update_status;
  return (
    piiUpdateStatus === ProfilePIIUpdateStatus.RESTRICTED ||
    shouldGetTCsForDDACrossSell({
      isLoansUser: selectIsLoansUser(state),
      isCreditInsightsUser: selectIsCreditInsightsUser(state),
      isPayLaterUser: selectIsPayLaterUser(state),
      isCreditCardUser: selectIsCreditCardUser(state),
      hasNoEnrollments: !selectHasEnrollments(state),
      piiUpdateStatus,
    })
  );
}

/**
 * Gives a function that reads the documents which the customer's bank asks for, and has the bank
 * chosen first where there is none. What the back end doesn't list is left out.
 */
export function useReadCheckingTerms() {
  const store = useAppStore();
  const assignPartnerBank = useAssignPartnerBank();
  const [readRequired] = useLazyGetRequiredTermsAndConditionsQuery();
  const [readDocuments] = useLazyGetUserTermsAndConditionsQuery();

  return async () => {
    const userId = selectUserId(store.getState());
    const partner_bank = selectDDAPartnerBank(store.getState()) ?? (await assignPartnerBank());
    const required = requiredOf({ userId, partner_bank });
    // What one page has read the next one shows, and accepts. What couldn't be read last is asked for again.
    const { isSuccess } = selectRequired(required)(store.getState());
    const known = getUserTermsAndConditionsSelect(store.getState(), { userId });
    const [{ required_tcs }, documents] = await Promise.all([
      readRequired(required, isSuccess).unwrap(),
      readDocuments({ userId }, known !== undefined).unwrap(),
    ]);
    return { termsAndConditions: filterForRequiredTCS(documents, required_tcs), areRead: true };
  };
}

const { select: selectRequired } = applicationsApi.endpoints.getRequiredTermsAndConditions;

const requiredOf = ({ userId, partner_bank }: { userId: string; partner_bank?: string }) => ({
  user_id: userId,
  product_type: PRODUCT_TYPES.VANTU_BANKING,
  partner_bank,
});

/** Gives a function that finds out what the bank asks for since it has changed its terms. */
export function useRenewRequiredTerms() {
  const store = useAppStore();
  const [readRequired] = useLazyGetRequiredTermsAndConditionsQuery();
  return async () => {
    const userId = selectUserId(store.getState());
    const partner_bank = selectDDAPartnerBank(store.getState());
    await readRequired(requiredOf({ userId, partner_bank }))
      .unwrap()
      .catch((error: unknown) => {
        logger.error('Unable to retrieve Terms and Conditions', { error });
      });
  };
}

type CheckingTerms = Awaited<ReturnType<ReturnType<typeof useReadCheckingTerms>>>;

/** Nothing may be accepted before they are read. */
const NONE: CheckingTerms = { termsAndConditions: [], areRead: false };

/** The terms of the account on offer, for a page that shows them. */
export function useGetDDATermsAndConditions() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const partnerBank = useAppSelector(selectDDAPartnerBank);
  const isWanted = useAppSelector(selectShouldGetTCsForDDACrossSell);
  const readTerms = useReadCheckingTerms();
  const [terms, setTerms] = useState(NONE);
  const [isLoading, setIsLoading] = useState(false);
  const [attempt, setAttempt] = useState(1);

  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    // Whoever leaves the offer has no bank any more, and needs no terms.
    if (!partnerBank && terms !== NONE) return;
    setIsLoading(true);
    try {
      const read = await readTerms();
      if (isCurrent()) setTerms(read);
    } catch (error) {
      if (!isCurrent()) return;
      logger.error('Unable to retrieve Terms and Conditions', { error });
      dispatch(showErrorModal());
    } finally {
      if (isCurrent()) setIsLoading(false);
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: other terms hold at another bank.
  useEffect(() => {
    if (!isWanted || !userId) return;
    let isCurrent = true;
    void load(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [isWanted, userId, partnerBank, attempt]);

  return { ...terms, isLoading, readAgain: () => setAttempt((last) => last + 1) };
}
