import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { selectBulletinByBoardName } from '@/core/app/bulletinSelectors';
import { BulletinBoard } from '@/core/bulletins/BulletinBoard';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/banking/endpoints/loanPocketTypes';
import '../strings';
import { pausedLoansNotice } from './pausedLoansNotice';

type LoansBulletinProps = { pausedLoans: LoanPocket[]; loanPaymentsEnabled: boolean };

const BOARD = 'loans';

/** The one thing that matters most about the customer's loans, if any does. */
export function LoansBulletin({ pausedLoans, loanPaymentsEnabled }: LoansBulletinProps) {
  const hasBoardBulletin = useAppSelector(selectBulletinByBoardName(BOARD)) !== undefined;
  const paused = pausedLoansNotice(pausedLoans);
  if (hasBoardBulletin) {
    return <BulletinBoard name={BOARD} product="Loans" testID="loans-bulletin-board" />;
  }
  if (!loanPaymentsEnabled) {
    return (
      <Bulletin
        icon="GenericInfo"
        header={templateTs1('posLoanRestrictedBulletinHeader')}
        subheader={templateTs1('posLoanRestrictedBulletinSubHeader')}
        product="Loans"
        analytics={['LoanRestrictedBulletinLoan']}
        testID="loan-restricted-bulletin"
      />
    );
  }
  if (!paused) return null;
  return (
    <Bulletin
      icon="GenericInfo"
      {...paused}
      product="Loans"
      analytics={['LoanPausedBulletinLoanDetail']}
      testID="loan-paused-bulletin"
    />
  );
}
