import { useEffect, useEffectEvent, useState } from 'react';
import {
  selectHasEnrollments,
  selectIsCreditCardUser,
  selectIsCreditInsightsUser,
  selectIsLoansUser,
  selectIsPayLaterUser,
} from '@/core/enrollments/enrollmentSelectors';
import { selectDDAPartnerBank } from '@/core/onboarding/onboardingSelectors';
import { updateAcceptedTermsAndConditions } from '@/core/onboarding/onboardingSlice';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import {
  filterForRequiredTCS,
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
import { useLazyGetRequiredTermsAndConditionsQuery } from '@/domain/onboarding/applicationsApi';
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
  const read = useReadTermsOf();

  return async () => {
    const userId = selectUserId(store.getState());
    const partner_bank = selectDDAPartnerBank(store.getState()) ?? (await assignPartnerBank());
    const [{ required_tcs }, documents] = await read({ userId, partner_bank });
    return { termsAndConditions: filterForRequiredTCS(documents, required_tcs), areRead: true };
  };
}

/** What one page has read the next one shows, and accepts, unless it is to be read anew. */
function useReadTermsOf() {
  const [readRequired] = useLazyGetRequiredTermsAndConditionsQuery();
  const [readDocuments] = useLazyGetUserTermsAndConditionsQuery();
  return (of: { userId: string; partner_bank?: string }, { isAnew = false } = {}) => {
    const { userId, partner_bank } = of;
    const product_type = PRODUCT_TYPES.VANTU_BANKING;
    return Promise.all([
      readRequired({ user_id: userId, product_type, partner_bank }, !isAnew).unwrap(),
      readDocuments({ userId }, !isAnew).unwrap(),
    ]);
  };
}

/** Gives a function after which the bank's new terms show, and have to be accepted in place of the former. */
export function useRenewTerms() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const read = useReadTermsOf();
  return async () => {
    dispatch(updateAcceptedTermsAndConditions([]));
    const userId = selectUserId(store.getState());
    const partner_bank = selectDDAPartnerBank(store.getState());
    await read({ userId, partner_bank }, { isAnew: true }).catch((error: unknown) => {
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
