/*
 * Draws a card of loans, one row each, for the tabs of active, paused and completed loans. What a
 * row says, how far its ring is filled and whether it can be paid is worked out by
 * getLoanCellState; the code here turns that into components. Presses are handed up with the
 * loan's id, so the tab decides where they lead.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { LoanRow } from '@/components/productCards/LoanRow';
import type { LoanPauseReason, PayLaterLoan } from '@/domain/payLater/endpoints';
import { getLoanName } from '@/domain/payLater/loanTexts';
import { getLoanCellState } from './loanCellState';

interface LoansOverviewListProps {
  loans: PayLaterLoan[];
  title?: string;
  /**
   * Puts one skeleton row in place of all the loans, and makes the title a skeleton too.
   */
  isLoading?: boolean;
  /**
   * Gets the reason along with the id, so that a tab can send some paused loans elsewhere without
   * looking them up again. It is undefined for a loan that has none.
   */
  onCellPress: (loanId: string, pauseReason?: LoanPauseReason) => void;
  /** Puts a button beside each loan that can be paid. */
  onPayPress?: (loanId: string) => void;
  testID: string;
}

/** Loans on a card, or nothing where there are none. */
export function LoansOverviewList(props: LoansOverviewListProps) {
  const { loans, title, isLoading = false, onCellPress, onPayPress, testID } = props;
  // Comes before the check for loading, so an empty list shows neither its title nor a skeleton.
  if (loans.length === 0) return null;
  return (
    <>
      {title ? <SectionTitle title={title} skeleton={isLoading} testID={testID} /> : null}
      <Card variant="flat" testID={`${testID}-card`}>
        {isLoading ? (
          <SmallCell skeleton testID={`${testID}-skeleton`} />
        ) : (
          loans.map((loan, index) => (
            <LoanOverviewCell
              key={loan.loan_id}
              loan={loan}
              loans={loans}
              isLastItem={index === loans.length - 1}
              onCellPress={onCellPress}
              onPayPress={onPayPress}
              testID={`${testID}-${loan.loan_id}`}
            />
          ))
        )}
      </Card>
    </>
  );
}

/**
 * Taken from the list's props, so that the callbacks keep the same signatures in both. The testID
 * is the row's own here: the list's, a hyphen and the loan's id.
 */
type LoanOverviewCellProps = Pick<
  LoansOverviewListProps,
  'loans' | 'onCellPress' | 'onPayPress' | 'testID'
> & {
  loan: PayLaterLoan;
  isLastItem: boolean;
};

function LoanOverviewCell({
  loan,
  loans,
  isLastItem,
  onCellPress,
  onPayPress,
  testID,
}: LoanOverviewCellProps) {
  const { loan_id: loanId, pause_reason } = loan;
  // The whole list goes in as well, since a row's state is worked out from the loan together with
  // the others shown beside it.
  const { status, note, progress, hasRing, hasColor, canPay } = getLoanCellState(loan, loans);
  // Made once and placed in either the progress ring or the plain circle, so the two kinds of row
  // share the same icon and colour rule.
  const icon = (
    <VANTUIcon
      name="ProductPayLater"
      size="s"
      color={hasColor ? 'productLoansPrimary' : 'contentDisabled'}
    />
  );
  // A pay button needs both a tab that takes payments and a loan that can be paid. If either is
  // lacking, onPayPress is undefined, even where canPay is true. The row itself is disabled by the
  // loan's own flag, whatever canPay says.
  return (
    <LoanRow
      name={getLoanName(loan)}
      status={status}
      note={note}
      Ring={
        hasRing ? (
          <CircularProgress progress={progress} color="productLoansPrimary" size="sxl">
            {icon}
          </CircularProgress>
        ) : (
          <CircleWell color="backgroundTertiary">{icon}</CircleWell>
        )
      }
      isLast={isLastItem}
      disabled={loan.disabled}
      onPress={() => onCellPress(loanId, pause_reason)}
      onPayPress={onPayPress && canPay ? () => onPayPress(loanId) : undefined}
      analytics={['LoanOverviewCell', { loanId }]}
      testID={testID}
    />
  );
}
