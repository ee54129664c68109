import { shallowEqual } from 'react-redux';
import { getSharedConstantsSelect } from '@/core/api/sharedConstants/sharedConstantsApi';
import {
  selectIsCreditCardUser,
  selectIsCreditInsightsUser,
  selectIsLoansUser,
  selectIsPayLaterUser,
  selectIsWalletUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import '@/domain/creditCard/sharedConstants';
import { selectUserCrossSoldFromTamloThisSession } from '@/domain/crossSell/afterCrossSell';
import { useOfferCustomer } from '@/domain/crossSell/useOfferCustomer';
import { useIsPayLaterDormant } from '@/domain/payLater/payLaterStatus';
import { usePointsSummary } from '@/domain/points/pointsApi';

export type HomeCustomer = ReturnType<typeof useHomeCustomer>['customer'];

/** What decides which products home offers, and what it says of them. */
export function useHomeCustomer() {
  const offer = useOfferCustomer();
  const points = usePointsSummary();
  return {
    isLoading: offer.isLoading || points.isLoading,
    customer: {
      ...offer.customer,
      ...useAppSelector(selectKnown, shallowEqual),
      points: points.data?.available_balance ?? 0,
      isPayLaterDormant: useIsPayLaterDormant(),
    },
  };
}

function selectKnown(state: RootState) {
  const { credit_card: creditCard } = getSharedConstantsSelect(state).data ?? {};
  return {
    holdsProductOnHome: [
      selectIsLoansUser,
      selectIsWalletUser,
      selectIsCreditInsightsUser,
      selectIsPayLaterUser,
      selectIsCreditCardUser,
    ].some((select) => select(state)),
    hasJustOpenedChecking: selectUserCrossSoldFromTamloThisSession(state),
    // Percent.
    membershipCashBack: creditCard?.cash_back_percentage_grovane_plus,
    // Dollars.
    spendCardBonus: creditCard?.grovane_spend?.welcome_bonus?.cash_back,
  };
}
