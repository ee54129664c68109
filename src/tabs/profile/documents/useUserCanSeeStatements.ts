import { selectFeatureUserCanViewStatements } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useUserCanSeeInvestStatements } from './useUserCanSeeInvestStatements';

export const useUserCanSeeVantuCashStatements = (): boolean =>
  useAppSelector(selectFeatureUserCanViewStatements);

/** Of which products the customer may see monthly statements. */
export function useUserCanSeeStatements() {
  const canSeeProduct = {
    banking: useUserCanSeeVantuCashStatements(),
    invest: useUserCanSeeInvestStatements(),
  };
  const count = Object.values(canSeeProduct).filter(Boolean).length;
  return { canSeeStatements: count > 0, count, canSeeProduct };
}
