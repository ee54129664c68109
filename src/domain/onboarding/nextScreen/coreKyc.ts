import { createSelector } from '@reduxjs/toolkit';
import type { OnboardingState } from '@/core/onboarding/OnboardingState';
import {
  selectOnboarding,
  selectPartner,
  selectProductIntent,
  selectTamloEntryPoint,
} from '@/core/onboarding/onboardingSelectors';
import {
  addPageToVisitedPages,
  moveVisitedPagesPositionForward,
} from '@/core/onboarding/onboardingSlice';
import { getProfileUserOnboardingQuerySelect } from '@/core/profile/profileQueries';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectCreditScoreOnboardingApplicationId } from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { determineCreditScoreKYCState } from '@/domain/creditInsights/nextCreditScoreScreen';
import { useGetApplicationQuery } from '../applicationsApi';
import { isPreV1FrontDoorState } from '../readiness';
import { useGetProfileUser } from '../signUp/profileByScope';
import { determineState, selectDetermineStateData, useDetermineStateFlags } from './determineState';
import type { DetermineStateData, OnboardingRoute } from './determineStateData';

interface Options {
  /** The screen that asks. */
  currPage: string;
  /** An answer is being corrected, and the customer goes back to the review. */
  editMode?: boolean;
  applicationId?: string;
  skipProfileUserQuery?: boolean;
}

/** Leads from one step of an application to the next; no step knows which comes after it. */
export function useDetermineCoreKYCState(options: Options) {
  const { currPage, editMode = false, applicationId, skipProfileUserQuery } = options;
  const dispatch = useAppDispatch();
  const getSignupState = useLazySelector(selectOnboarding);
  const getCreditScoreApplicationId = useLazySelector(selectCreditScoreOnboardingApplicationId);
  const tamloEntryPoint = useAppSelector(selectTamloEntryPoint);
  const productIntent = useAppSelector(selectProductIntent);
  const partner = useAppSelector(selectPartner);
  const flags = useDetermineStateFlags();
  const profile = useGetProfileUser({ skip: skipProfileUserQuery });
  const application = useGetApplicationQuery(
    { application_id: applicationId ?? '' },
    { skip: !applicationId },
  );

  const getNextCoreKYCRoute = (data: DetermineStateData = {}): OnboardingRoute =>
    determineNextCoreKYCPage({
      signupState: getSignupState(),
      dispatch,
      currPage,
      editMode,
      ...flags,
      tamloEntryPoint,
      productIntent,
      partner,
      creditScoreApplicationId: getCreditScoreApplicationId(),
      ...data,
      application: data.application ?? application.data,
      profileUserOnboarding: data.profileUserOnboarding ?? profile.data,
    });
  return {
    isLoading: profile.isLoading || application.isLoading,
    getNextCoreKYCRoute,
    frontDoorEnabled: flags.frontDoorEnabled,
  };
}

type Step = DetermineStateData & {
  currPage: string;
  editMode: boolean;
  signupState: OnboardingState;
  dispatch: AppDispatch;
};

/** Pages that the customer went back over are shown again; only then is it decided anew. */
export function determineNextCoreKYCPage({ currPage, editMode, ...data }: Step): OnboardingRoute {
  const { dispatch } = data;
  const { visitedPages, visitedPagesPosition } = data.signupState.onboarding;
  const next = visitedPagesPosition + 1;
  dispatch(moveVisitedPagesPositionForward());

  const recorded = visitedPages[next];
  if (recorded) return { name: recorded, key: recorded };
  if (!editMode && next !== visitedPages.length) dispatch(addPageToVisitedPages(currPage));
  // One that was left half-way says nothing of what came after it.
  if (data.creditScoreApplicationId && !data.partner && !data.DDACrossSellEntryPoint) {
    return determineCreditScoreKYCState({
      applicationId: data.creditScoreApplicationId,
      profile: data.profileUserOnboarding,
      currentScreen: currPage,
    });
  }
  return isPreV1FrontDoorState(data) ? determinePreFrontDoorState(data) : determineState(data);
}

/** What everybody is asked for before they choose a product. */
export function determinePreFrontDoorState({
  profileUserOnboarding: profile,
}: DetermineStateData): OnboardingRoute {
  if (!profile?.first_name || !profile.last_name) return { name: 'FirstLastNameScreen' };
  if (!profile.email) return { name: 'EmailScreen' };
  return { name: 'OnboardingFrontDoorScreen' };
}

/** Keeps the history in step for a screen whose next one is always the same. */
export function useRecordVisitedPage(currPage: string) {
  const dispatch = useAppDispatch();
  const getSignupState = useLazySelector(selectOnboarding);
  return () => {
    const { visitedPages, visitedPagesPosition } = getSignupState().onboarding;
    dispatch(moveVisitedPagesPositionForward());
    if (visitedPagesPosition + 1 > visitedPages.length) dispatch(addPageToVisitedPages(currPage));
  };
}

/** Answers, for a value of the front door's flag, whether the customer has yet to choose a product. */
export const selectIsPreV1FrontDoorFlow = createSelector(
  [selectDetermineStateData, getProfileUserOnboardingQuerySelect],
  (data, profileUserOnboarding) => (frontDoorEnabled: boolean) =>
    isPreV1FrontDoorState({ ...data, profileUserOnboarding, frontDoorEnabled }),
);
