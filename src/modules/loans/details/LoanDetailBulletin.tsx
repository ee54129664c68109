import { useNavigation } from '@react-navigation/native';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getIsLoanPaused, isInDispute } from '@/domain/loans/loanRules';
import { LoansBulletin } from '../LoansBulletin';
import './strings';

/** What is out of the ordinary about one loan. */
export const LoanDetailBulletin = ({ loan }: { loan: LoanPocket }) => (
  <>
    <LoansBulletin
      pausedLoans={[loan].filter(getIsLoanPaused)}
      loanPaymentsEnabled={useBooleanFlag('money-movement-ui-features-disabled') !== true}
    />
    {loan.disputes?.length ? <DisputeBulletin isResolved={!isInDispute(loan)} /> : null}
  </>
);

function DisputeBulletin({ isResolved }: { isResolved: boolean }) {
  const { navigate } = useNavigation();
  return (
    <Bulletin
      icon="AccountSupport"
      header={templateTs1(isResolved ? 'loanDisputeResolvedHeader' : 'loanDisputeOpenHeader')}
      subheader={templateTs1(isResolved ? 'loanDisputeResolvedText' : 'loanDisputeOpenText')}
      product="Loans"
      buttonText={templateTs1('loanDisputeLearnMore')}
      onPress={() =>
        navigate('LoanDetail', { screen: 'LoanDisputeInfoPage', params: { isResolved } })
      }
      analytics={['LoanDisputeBulletin', { isResolved }]}
      testID="loan-dispute-bulletin"
    />
  );
}
