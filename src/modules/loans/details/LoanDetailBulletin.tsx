import { useNavigation } from '@react-navigation/native';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PocketDispute } from '@/domain/banking/endpoints';
import { dismissedDisputeKey } from '@/domain/banking/pockets/dismissedNotices';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getIsLoanPaused } from '@/domain/loans/loanRules';
import { LoansBulletin } from '../LoansBulletin';
import './strings';

/** What is out of the ordinary about one loan. */
export const LoanDetailBulletin = ({ loan }: { loan: LoanPocket }) => (
  <>
    <LoansBulletin
      pausedLoans={[loan].filter(getIsLoanPaused)}
      pocketId={loan.pocket_id}
      loanPaymentsEnabled={useBooleanFlag('money-movement-ui-features-disabled') !== true}
    />
    {loan.disputes?.map((dispute) => (
      <DisputeBulletin key={dispute.dispute_id} dispute={dispute} />
    ))}
  </>
);

/** Once it is decided, the customer can put it away. */
function DisputeBulletin({ dispute }: { dispute: PocketDispute }) {
  const { navigate } = useNavigation();
  const userId = useAppSelector(selectUserId);
  const { isFirstTime, isLoading, markAsSeen } = useSeenMarker(
    dismissedDisputeKey(userId, dispute.dispute_id),
  );
  const isResolved = dispute.is_resolved === true;
  if (isResolved && (isLoading || !isFirstTime)) return null;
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
      onClose={isResolved ? markAsSeen : undefined}
      analytics={['LoanDisputeBulletin', { isResolved }]}
      testID="loan-dispute-bulletin"
    />
  );
}
