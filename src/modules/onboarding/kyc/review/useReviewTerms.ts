import { useAppSelector } from '@/core/store/hooks';
import { selectUserIdOrNull } from '@/core/store/slices/userSlice';
import { usePollForGetUserTsCs } from '@/domain/onboarding/terms';

/** The documents of a review. Nothing is submitted before they show, as nobody accepts them unseen. */
export function useReviewTerms(
  navigation: Parameters<typeof usePollForGetUserTsCs>[0]['navigation'],
) {
  const userId = useAppSelector(selectUserIdOrNull);
  const { termsAndConditionDocs, ecbsvRequired, isWaiting } = usePollForGetUserTsCs({
    navigation,
    userId: userId ?? '',
    shouldPoll: Boolean(userId),
  });
  return { termsAndConditionDocs, ecbsvRequired, isLoading: isWaiting };
}
