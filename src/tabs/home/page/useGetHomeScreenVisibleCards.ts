import {
  selectIsActiveCreditBuilderUser,
  selectIsActiveLoanUser,
  selectIsBankingActiveUser,
  selectIsCreditCardUser,
  selectIsCreditInsightsUser,
  selectIsInvestUser,
  selectIsLoansUser,
  selectIsPayLaterActiveUser,
  selectIsWirelessUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useInvestEntryPointsEnabled } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectFeatureUserCanUseTamloWireless } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useIsCrewlineInTamloEnabled } from '@/domain/crewline/crewlineApi';
import { useCryptoProductEnabled } from '@/domain/crypto/cryptoAvailability';

export const useIsWirelessProductEnabled = () =>
  useAppSelector(selectFeatureUserCanUseTamloWireless);

/** Which of the product cards the customer has on the home screen. */
export function useGetHomeScreenVisibleCards() {
  const showBankingCard = useAppSelector(selectIsBankingActiveUser);
  const showCreditCardCard = useAppSelector(selectIsCreditCardUser);
  const showCreditInsightsCard = useAppSelector(selectIsCreditInsightsUser);
  const showCryptoCard = useCryptoProductEnabled();
  const isInvestUser = useAppSelector(selectIsInvestUser);
  const showInvestCard = useInvestEntryPointsEnabled() === true && isInvestUser;
  const isWirelessUser = useAppSelector(selectIsWirelessUser);
  const isWirelessEnabled = useIsWirelessProductEnabled();
  const isLoansUser = useAppSelector(selectIsLoansUser);
  const hasActiveLoan = useAppSelector(selectIsActiveLoanUser);
  const hasOtherProduct =
    showBankingCard ||
    showCreditInsightsCard ||
    showCreditCardCard ||
    showCryptoCard ||
    showInvestCard;
  return {
    showBankingCard,
    // Paid-off loans are worth a card only to customers who have no other.
    showPosLoanCard: hasActiveLoan || (isLoansUser && !hasOtherProduct),
    showCreditBuilderCard: useAppSelector(selectIsActiveCreditBuilderUser),
    showCreditCardCard,
    showCreditInsightsCard,
    showCryptoCard,
    showInvestCard,
    showPayLaterCard: useAppSelector(selectIsPayLaterActiveUser),
    showWirelessCard: isWirelessUser && isWirelessEnabled,
    showCrewlineCard: useIsCrewlineInTamloEnabled(),
  };
}

export type HomeScreenVisibleCards = ReturnType<typeof useGetHomeScreenVisibleCards>;
