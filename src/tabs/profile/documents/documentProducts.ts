import {
  selectIsBankingActiveUser,
  selectIsInvestUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectFeatureUserCanViewStatements,
  selectFeatureUserCanViewTaxDocuments,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { useBankingFeaturesQuery } from '@/domain/bankingUser/useBankingFeaturesQuery';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';

/** Of which products the customer may see monthly statements. */
export function useStatementProducts() {
  const products = useProducts(useAppSelector(selectFeatureUserCanViewStatements));
  const { feature: creditCard } = useCreditCardUserFeatures('can_view_cc_statements');
  return { ...products, creditCard, mayHaveAny: products.mayHaveAny || creditCard };
}

/** Of which products the customer may see papers for the tax return. */
export const useTaxDocumentProducts = () =>
  useProducts(useAppSelector(selectFeatureUserCanViewTaxDocuments));

export type DocumentProducts = ReturnType<typeof useProducts>;

function useProducts(canSeeBanking: boolean) {
  const { data, isFetching, isError } = useBankingFeaturesQuery();
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const isInvestOffered = useBooleanFlag('user-can-view-invest-tile');
  const canSeeInvest = useAppSelector(selectIsInvestUser) && isInvestOffered;
  // Of an account that is closed, the bank may have nothing to say any more.
  const isBankingUnknown = !data && (hasChecking || isFetching);
  return {
    banking: canSeeBanking,
    // Both kinds of papers come with the account.
    invest: canSeeInvest,
    /** Nobody has said yet whether there are any of the checking account. */
    isBankingUnknown,
    hasBankingFailed: isBankingUnknown && isError,
    mayHaveAny: canSeeBanking || canSeeInvest || (hasChecking && isBankingUnknown),
  };
}
