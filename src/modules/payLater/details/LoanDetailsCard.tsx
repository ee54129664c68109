/*
 * Draws the main card of a loan: its name, an amount with label and status, a progress ring,
 * notes, and a footer for paying. The wording and the choice of amount come from describeLoan, so
 * this code only lays them out. Whether the footer appears is decided here, by getIsLoanPayable.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { LoanProgressRing } from '@/components/productCards/LoanProgressRing';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import { getLoanName } from '@/domain/payLater/loanTexts';
import { getIsLoanPayable, getLoanProgressPercentage } from '@/domain/payLater/payLaterRules';
import { describeLoan } from './describeLoan';
import './strings';

interface LoanDetailsCardProps {
  loan: PayLaterLoan;
  /**
   * The footer depends on the loan alone and not on this handler, so a page that may show a
   * payable loan has to pass it. The page for paused payments leaves it out.
   */
  onPayPress?: () => void;
}

/** What is due on a loan and by when, how much is left, and the way to pay where there is one. */
export function LoanDetailsCard({ loan, onPayPress }: LoanDetailsCardProps) {
  // The notes serve as their own React keys below, so no two may have the same text. A payable
  // loan with a due amount of 0 gets its remaining balance as the amount and no notes, yet it
  // keeps the pay button, since the footer doesn't look at the due amount.
  const { label, amount, status, statusColor, notes } = describeLoan(loan);
  return (
    <>
      <Text
        variant="title-m-bold"
        accessibilityRole="header"
        marginBottom="m"
        paddingHorizontal="s"
      >
        {getLoanName(loan)}
      </Text>
      <BankCard
        borderColors={LOANS_CARD_GRADIENT}
        eyebrow={label}
        title={<CardAmount value={amount} testID="loan-details-amount" />}
        customSubheader={
          <Text variant="title-s-medium" color={statusColor} testID="loan-details-status">
            {status}
          </Text>
        }
        rightNode={
          <LoanProgressRing progress={getLoanProgressPercentage(loan.progress_percentage)} />
        }
        footer={
          getIsLoanPayable(loan) ? <PayFooter loan={loan} onPayPress={onPayPress} /> : undefined
        }
        testID="loan-details-card"
      >
        {notes.length > 0 ? (
          <Box marginTop="s" gap="tiny">
            {notes.map((note) => (
              <Text key={note} variant="title-xs-regular" color="contentSecondary">
                {note}
              </Text>
            ))}
          </Box>
        ) : null}
      </BankCard>
    </>
  );
}

/**
 * Being a component of its own lets it call the useOpenRoute hook only where a footer is drawn,
 * without changing the order of hooks in the card.
 */
function PayFooter({ loan, onPayPress }: LoanDetailsCardProps) {
  // A loan that says nothing about autopay gets the same link text as one with autopay off.
  const { loan_id: loanId, autopay_enabled } = loan;
  const openAutopay = useOpenRoute('PayLater', { screen: 'ManageLoanAutopay', params: { loanId } });
  return (
    <Box paddingHorizontal="m" paddingBottom="m">
      <Button
        color="productLoans"
        onPress={onPayPress}
        analytics={['PayLaterLoanDetailsPay']}
        testID="loan-details-pay"
      >
        {templateTs1('loanDetailsPay')}
      </Button>
      <Box alignItems="center" paddingTop="m">
        <Link
          label={templateTs1(autopay_enabled ? 'loanDetailsAutopayOn' : 'loanDetailsAutopayOff')}
          variant="title-s-medium"
          product="Loans"
          onPress={openAutopay}
          analytics={['PayLaterLoanDetailsAutopay']}
          testID="loan-details-autopay"
        />
      </Box>
    </Box>
  );
}
