import {
  selectFeatureUserCanViewStatements,
  selectFeatureUserCanViewTaxDocuments,
} from '@/core/bankingUser/bankingFeatureSelectors';
import { selectIsInvestUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';

const useUserCanSeeVantuCashStatements = (): boolean =>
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

const useUserCanSeeVantuCashTaxDocuments = (): boolean =>
  useAppSelector(selectFeatureUserCanViewTaxDocuments);

/** Both kinds of papers come with the account. */
const useUserCanSeeInvestTaxDocuments = useUserCanSeeInvestStatements;

/** Of which products the customer may see papers for the tax return. */
export function useUserCanSeeTaxDocuments() {
  const canSeeProduct = {
    banking: useUserCanSeeVantuCashTaxDocuments(),
    invest: useUserCanSeeInvestTaxDocuments(),
  };
  const count = Object.values(canSeeProduct).filter(Boolean).length;
  return { canSeeTaxDocuments: count > 0, count, canSeeProduct };
}

function useUserCanSeeInvestStatements(): boolean {
  const isInvestOffered = useBooleanFlag('user-can-view-invest-tile');
  return useAppSelector(selectIsInvestUser) && isInvestOffered;
}
