import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { isWeb } from 'vantu-ui/utils/platform';
import { StoreBadges } from '@/components/onboarding/decisionPages/StoreBadges';
import { selectIsLoansUser, selectIsWalletUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectIsBankingCompleteUser } from '@/domain/bankingUser/bankingUserSelectors';
import './strings';

const TEST_ID = 'pos-loan-in-store-purchase-complete';

/** The till has taken the loan's barcode. Who is new here learns where the app is. */
export function PosLoanInStorePurchaseComplete({ onDone }: { onDone: () => void }) {
  const isBankingUser = useAppSelector(selectIsBankingCompleteUser);
  const isLoansUser = useAppSelector(selectIsLoansUser);
  const isWalletUser = useAppSelector(selectIsWalletUser);
  return (
    <Confirmation
      icon="GenericCheck"
      product="Loans"
      title={templateTs1('posLoanInStorePurchaseReadyHeader')}
      subtitle={templateTs1('posLoanInStorePurchaseReadySubheader')}
      footer={
        <Button
          color="productLoans"
          onPress={onDone}
          analytics={['PosLoanInStorePurchaseCompleteDoneButton']}
          testID={`${TEST_ID}-done-button`}
        >
          {templateTs1('done')}
        </Button>
      }
      testID={`${TEST_ID}-page`}
    >
      {isWeb && !isBankingUser && !isLoansUser && !isWalletUser ? (
        <StoreBadges testID={`${TEST_ID}-app-store-badge`} />
      ) : null}
    </Confirmation>
  );
}
