/*
 * Joins store selectors, a flag, the home state and the stored refusal into one answer, for which
 * every condition must hold. It is the opposite case to useCryptoProductEnabled, which needs an
 * enrolled crypto user where this needs someone who isn't one.
 */
import { selectIsBankingCompleteUser } from '@/core/bankingUser/bankingUserSelectors';
import { selectIsCryptoUser } from '@/core/enrollments/enrollmentSelectors';
import { selectIsTamloUserOverEighteen } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { isCryptoFeatureEnabled } from './isCryptoFeatureEnabled';
import { useCanUserViewCrypto } from './useCanUserViewCrypto';
import { useCryptoWelcomePromoNotInterested } from './useCryptoWelcomePromoNotInterested';
import { useUserLivesInValidJurisdiction } from './useUserLivesInValidJurisdiction';

/** Whether crypto may be promoted to the customer. */
export function useShowCryptoDiscoverMore(): boolean {
  const isCryptoUser = useAppSelector(selectIsCryptoUser);
  const isComplete = useAppSelector(selectIsBankingCompleteUser);
  const isAdult = useAppSelector(selectIsTamloUserOverEighteen);
  const canView = useCanUserViewCrypto();
  const livesInValidJurisdiction = useUserLivesInValidJurisdiction();
  // Both values are tested below: without isLoading, the promotion could show before a stored
  // refusal has been read.
  const { isDismissed, isLoading } = useCryptoWelcomePromoNotInterested();
  return (
    !isCryptoUser &&
    isCryptoFeatureEnabled() &&
    isComplete &&
    isAdult &&
    canView === true &&
    livesInValidJurisdiction &&
    !isLoading &&
    !isDismissed
  );
}
