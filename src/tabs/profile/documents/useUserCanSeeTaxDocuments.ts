import { selectFeatureUserCanViewTaxDocuments } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useUserCanSeeInvestTaxDocuments } from './useUserCanSeeInvestStatements';

export const useUserCanSeeVantuCashTaxDocuments = (): boolean =>
  useAppSelector(selectFeatureUserCanViewTaxDocuments);

/** Of which products the customer may see papers for the tax return. */
export function useUserCanSeeTaxDocuments() {
  const canSeeProduct = {
    banking: useUserCanSeeVantuCashTaxDocuments(),
    invest: useUserCanSeeInvestTaxDocuments(),
  };
  const count = Object.values(canSeeProduct).filter(Boolean).length;
  return { canSeeTaxDocuments: count > 0, count, canSeeProduct };
}
