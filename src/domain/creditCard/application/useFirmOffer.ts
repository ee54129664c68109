/*
 * Looks up the quick-screen offer of the current user and passes it on with its loading state. The
 * request goes out only while the flag is on, a user id is known and no card is held or to come.
 * Callers get isSkipped too, so they can tell "not asked" from "no offer".
 */
import { selectIsCreditCardUser } from '@/core/enrollments/enrollmentSelectors';
import { useProductsToCome } from '@/core/enrollments/useProductsToCome';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetQuickScreenDetailsQuery } from './creditCardOnboardingApi';

/** The credit card that the customer is offered; those who hold one, or will in a moment, aren't asked about. */
export function useFirmOffer({ skip = false }: { skip?: boolean } = {}) {
  const userId = useAppSelector(selectUserId);
  const hasCard = useAppSelector(selectIsCreditCardUser);
  const isToCome = useProductsToCome().some(({ product }) => product === 'vantu_credit_card');
  const isOn = useBooleanFlag('user-can-view-cc-featured-tiles') === true;
  const isSkipped = skip || !isOn || hasCard || isToCome || !userId;
  // Unlike data, currentData is undefined until the present user's answer is in, so a former
  // user's offer doesn't linger.
  const { currentData, isLoading } = useGetQuickScreenDetailsQuery(
    { cc_quickscreen_user_id: userId },
    { skip: isSkipped },
  );
  return { offer: currentData ?? undefined, isLoading, isSkipped };
}
