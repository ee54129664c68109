/*
 * Shows a loan's costs, schedule, payment method, disclosure and terms, with the accept button in
 * the footer. The autopay choice and the disclosure tick are held here, and the autopay choice
 * leaves through onSubmit. One button serves two steps: without an account it opens the choice of
 * a payment method, with one it takes the loan. The disclosure is filled from tcs and shown if no
 * placeholder is left over; the terms need the link to the agreement.
 */
import { useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { LeftCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { TermsLink, TermsText } from '@/components/onboarding/terms/TermsText';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanOffer, PosLoanTerms } from '@/domain/posLoan/endpoints';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import {
  getTCLink,
  LOAN_AUTO_PAY_AGREEMENT,
  TRUTH_IN_LENDING,
} from '@/domain/posLoan/termsDocuments';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { DocumentPage } from '@/platform/webPage/DocumentPage';
import { PosLoanReviewOverview, PosLoanReviewPaymentSchedule } from './LoanCosts';
import { PosLoanReviewPaymentMethod } from './PosLoanReviewPaymentMethod';
import { fillDocument, posLoanInlineTilaHTMLTemplate } from './truthInLending';
import './strings';

interface Props {
  /**
   * While it is absent the button is disabled and the payment schedule is left out.
   */
  offer?: PosLoanOffer;
  /** Dollars. */
  loanAmount?: number;
  /** What pays. */
  account?: TransferAccount;
  tcs: PosLoanTerms;
  /** The customer ticks that they have read the disclosure before they take the loan. */
  needsDisclosureCheck?: boolean;
  isLoading?: boolean;
  /**
   * Called from the payment method cell, and by the footer button as long as there is no account.
   */
  onChangeAccount: () => void;
  /** Takes the loan. */
  onSubmit: (isAutopayEnabled: boolean) => void;
}

/** All that a loan means for whoever is about to take it. */
export function PosLoanReviewPresentation(props: Props) {
  const {
    offer,
    loanAmount,
    account,
    tcs,
    isLoading = false,
    onChangeAccount,
    onSubmit,
    needsDisclosureCheck,
  } = props;
  const [isAutopayEnabled, setIsAutopayEnabled] = useState(true);
  const [hasRead, setHasRead] = useState(false);
  // The tick counts once there is an account. Before that the checkbox isn't shown, and a button
  // locked for want of a tick would bar the way to choosing an account.
  const isUnread = Boolean(needsDisclosureCheck && account && !hasRead);
  // The empty object lets this read work before the offer arrives. A down payment of 0 is falsy
  // like a missing one, so both give the plain accept text; 25 gives the text with the formatted
  // amount.
  const { down_payment_amount: dueToday } = offer ?? {};
  const buttonText = dueToday
    ? templateTs1('posLoanReviewAcceptAndPay', { amount: toCurrencyFormat(dueToday) })
    : templateTs1('posLoanReviewAccept');
  return (
    <ScrollLayout
      backgroundColor="backgroundSecondary"
      footer={
        <>
          {needsDisclosureCheck && account ? (
            <LeftCheckmarkCell
              accessibilityRole="checkbox"
              leftColumnPrimaryLabel={templateTs1('posLoanReviewDisclosureRead')}
              multilinePrimaryLabel
              selected={hasRead}
              onChange={setHasRead}
              product="Loans"
              analytics={['PosLoanReviewDisclosureCheckmark']}
              testID="pos-loan-review-disclosure-checkmark"
            />
          ) : null}
          <CarefulButton
            color="productLoans"
            disabled={!offer || isUnread}
            loading={isLoading}
            onPress={() => (account ? onSubmit(isAutopayEnabled) : onChangeAccount())}
            analytics={['PosLoanReviewAccept']}
            testID="pos-loan-review-accept-button"
          >
            {account ? buttonText : templateTs1('posLoanPaymentMethodButton')}
          </CarefulButton>
        </>
      }
      testID="pos-loan-review"
    >
      <PageTitle title={templateTs1('posLoanReviewTitle')} testID="pos-loan-review-header" />
      <PosLoanReviewOverview
        loanAmount={loanAmount}
        apr={offer?.apr}
        interest={offer?.total_interest_amount}
        testID="pos-loan-overview"
      />
      {offer ? <PosLoanReviewPaymentSchedule offer={offer} /> : null}
      <PosLoanReviewPaymentMethod
        account={account}
        onChange={onChangeAccount}
        isAutopayEnabled={isAutopayEnabled}
        onAutopayToggle={setIsAutopayEnabled}
        testID="pos-loan-payment-method"
      />
      <PosLoanOnboardingInlineTIL {...tcs} />
      <PosLoanReviewTermsAndConditions
        tcs={tcs}
        buttonText={buttonText}
        isAutopayEnabled={isAutopayEnabled}
      />
    </ScrollLayout>
  );
}

/**
 * Finds placeholders such as {{APR}} that were left unfilled. The g flag makes match return every
 * one of them instead of the first.
 */
const BLANK = /\{\{\w+\}\}/g;

/** The lender's disclosure. Without all its figures it would say something wrong, or nothing. */
function PosLoanOnboardingInlineTIL({ inline_agreement_data: data }: PosLoanTerms) {
  // With no data, or an empty list, there is no document, so nothing is shown and nothing logged.
  const html = data?.length ? fillDocument(posLoanInlineTilaHTMLTemplate, data) : undefined;
  // Joined into one string, such as "{{APR}},{{DOWN_PAYMENT}}", the list is compared by value. An
  // array would be new at each render and set off the effect below again.
  const blanks = html?.match(BLANK)?.join();
  useEffect(() => {
    if (blanks) logger.error('The truth-in-lending disclosure lacks figures', { blanks });
  }, [blanks]);
  // Returns after the effect, because hooks must run in the same order at every render and the
  // error has to be logged when nothing is shown.
  if (!html || blanks) return null;
  return (
    <Box borderRadius={12} overflow="hidden" marginBottom="l">
      <DocumentPage
        html={html}
        title={templateTs1('posLoanReviewTruthInLending')}
        testID="inline-tila"
      />
    </Box>
  );
}

interface TermsProps {
  tcs: PosLoanTerms;
  /**
   * Quoted in the opening sentence, so it must be the text that the button carries once there is
   * an account.
   */
  buttonText: string;
  isAutopayEnabled: boolean;
}

function PosLoanReviewTermsAndConditions({ tcs, buttonText, isAutopayEnabled }: TermsProps) {
  const agreement = getTCLink(TRUTH_IN_LENDING, tcs);
  // May be missing: the autopay part is then left out, as it is when autopay is off. Without the
  // link to the credit agreement, no terms are shown at all.
  const autopay = getTCLink(LOAN_AUTO_PAY_AGREEMENT, tcs);
  if (!agreement) return null;
  return (
    <Box marginBottom="l">
      <TermsText testID="pos-loan-review-terms">
        {templateTs1('posLoanReviewTermsStart', { buttonText })}
        <TermsLink
          label={templateTs1('posLoanReviewCreditAgreement')}
          url={agreement}
          testID="pos-loan-review-credit-agreement"
        />
        {isAutopayEnabled && autopay ? (
          <>
            {templateTs1('posLoanReviewTermsAutopay')}
            <TermsLink
              label={templateTs1('posLoanReviewAutopayAgreement')}
              url={autopay}
              testID="pos-loan-review-autopay-agreement"
            />
          </>
        ) : null}
        {templateTs1('dot')}
      </TermsText>
    </Box>
  );
}
