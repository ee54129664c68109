import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { BulletinBoard } from '@/components/BulletinBoard';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectAllBulletinsByBoardName,
  selectAllBulletinsByBoardNameAndPocketId,
} from '@/core/store/slices/bulletins';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBrazeContentCardsOnFocus } from '@/domain/engagement/useCardsOnFocus';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { getDueDateAfterPause } from '@/domain/loans/loanDueDates';
import { getHighestPaymentPriorityPosLoanPocket, getIsLoanPaused } from '@/domain/loans/loanRules';
import './strings';

type LoansBulletinProps = {
  pausedLoans: LoanPocket[];
  loanPaymentsEnabled: boolean;
  /** The one loan that is shown. */
  pocketId?: string;
};

const BOARD = 'loans';

/** The one thing that matters most about the customer's loans, if any does. */
export function LoansBulletin(props: LoansBulletinProps) {
  const { pausedLoans, loanPaymentsEnabled, pocketId } = props;
  const bulletins = useAppSelector(
    pocketId
      ? selectAllBulletinsByBoardNameAndPocketId(BOARD, pocketId)
      : selectAllBulletinsByBoardName(BOARD),
  );
  const hasBoardBulletin = bulletins.length > 0;
  // The board renews them by itself, once it is there.
  useGetBrazeContentCardsOnFocus(!hasBoardBulletin);
  const paused = pausedLoansNotice(pausedLoans);
  if (hasBoardBulletin) {
    return (
      <BulletinBoard
        name={BOARD}
        pocketId={pocketId}
        product="Loans"
        testID="loans-bulletin-board"
      />
    );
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

/** Until when payments are paused, by the loan that has to be paid first after that. */
function pausedLoansNotice(pausedLoans: LoanPocket[]) {
  const loan = getHighestPaymentPriorityPosLoanPocket(pausedLoans) ?? pausedLoans[0];
  const pausedUntil = getIsLoanPaused(loan) ? loan?.pos_loan_terms?.paused_until_date : undefined;
  if (!loan || !pausedUntil) return undefined;
  const date = day(pausedUntil);
  const dueDate = getDueDateAfterPause(loan);
  return {
    header:
      pausedLoans.length === 1
        ? templateTs1('posLoanPausedBulletinHeader', { name: loan.name, date })
        : templateTs1('posMultiLoanPausedBulletinHeader', {
            numberOfLoans: String(pausedLoans.length),
            date,
          }),
    subheader: dueDate
      ? templateTs1('posMultiLoanPausedBulletinSubHeader', { date: day(dueDate) })
      : undefined,
  };
}

const day = (date: string) => toDateFormatInLocalTimezone(date, 'st_month_sn_day');
