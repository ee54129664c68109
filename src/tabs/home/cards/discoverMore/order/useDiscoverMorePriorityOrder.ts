import {
  selectIsBankingActiveUser,
  selectIsCreditBuilderUser,
  selectIsCreditInsightsUser,
  selectIsLoansUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useGetUserFeaturesQuery } from '@/core/enrollments/getUserFeatures';
import { useIsPlusUser } from '@/core/managers/useIsPlusUser';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useCreditCardOffer } from '@/domain/creditCardOnboarding/useCreditCardOffer';
import { useIsPayLaterDormant } from '@/domain/payLater/useIsPayLaterDormant';
import { usePayLaterEnabled } from '@/domain/payLater/usePayLaterEnabled';
import { CREDIT_BUILDER_CAMPAIGNS } from '../campaigns';
import { prioritizeItems } from './prioritizeItems';

export function useDiscoverMorePriorityOrder() {
  const userId = useAppSelector(selectUserId);
  const { data, isLoading } = useGetUserFeaturesQuery({ user_id: userId }, { skip: !userId });
  const { isPlusUser = false } = useIsPlusUser({});
  const isPayLaterEnabled = usePayLaterEnabled();
  const isPayLaterDormant = useIsPayLaterDormant();
  const isLoansUser = useAppSelector(selectIsLoansUser);
  const prioritizedItems = prioritizeItems({
    isBankingActive: useAppSelector(selectIsBankingActiveUser),
    hasCreditBuilder: useAppSelector(selectIsCreditBuilderUser),
    hasCreditInsights: useAppSelector(selectIsCreditInsightsUser),
    hasLoans: isLoansUser || isPayLaterEnabled,
    cameForCreditBuilder: CREDIT_BUILDER_CAMPAIGNS.includes(data?.cash?.utm_content ?? ''),
    isPlusUser,
    hasPurchasePower: isPayLaterEnabled && isPayLaterDormant,
    hasCreditCardOffer: useCreditCardOffer().offer !== undefined,
  });
  return { prioritizedItems, isLoading };
}
