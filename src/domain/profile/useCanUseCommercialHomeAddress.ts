import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectBankingUserPartner } from '@/domain/bankingUser/bankingUserSelectors';

/** Their people may live where they work. */
const PARTNERS = ['GROVANE_ASSOCIATE', 'GROVANE_TESSEL', 'ORRIN'];

/** Whether the customer may give a business address as home address. */
export function useCanUseCommercialHomeAddress(): boolean {
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const partner = useAppSelector(isBankingActive ? selectBankingUserPartner : selectPartner);
  return partner !== undefined && PARTNERS.includes(partner);
}
