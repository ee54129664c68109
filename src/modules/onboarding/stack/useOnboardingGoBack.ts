/*
 * Gives onboarding steps their way back. A plain step moves the stored position in the visited
 * pages and the navigator back together; a step opened in edit mode pops to a review and leaves
 * that position as it is.
 */
import type { Place } from '@/components/onboarding/ApplicationStack';
import { moveVisitedPagesPositionBack } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';

/**
 * Order matters when several of these are in the stack: the first in this list is taken.
 */
const REVIEWS = [
  'OrganicApplicationReviewScreen',
  'PartnerApplicationReviewScreen',
  'QuilletOnboardingReviewScreen',
  'CreditBuilderReviewScreen',
  'CreditScoreOnboardingReviewScreen',
];

/** The way back from a step: one page, or to the review from which the step was opened. */
export function useOnboardingGoBack() {
  const dispatch = useAppDispatch();
  const goBack = ({ navigation, route }: Place) => {
    const isEdit = (route.params as { editMode?: boolean } | undefined)?.editMode;
    if (!isEdit) {
      // Keeps the stored history in line with the navigator; without it the two would differ by a
      // page after going back.
      dispatch(moveVisitedPagesPositionBack());
      navigation.goBack();
      return;
    }
    const { routes } = navigation.getState();
    // Matches by part of the name, so a route whose name merely contains a review's name counts,
    // though `popTo` gets the name from the list.
    const review = REVIEWS.find((name) => routes.some((below) => below.name.includes(name)));
    // Without a review in the stack the call does nothing.
    if (review) navigation.popTo(review);
  };
  return { goBack };
}
