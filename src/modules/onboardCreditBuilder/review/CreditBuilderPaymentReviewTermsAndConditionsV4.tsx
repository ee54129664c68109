/*
 * Renders the sentence by which the customer agrees to the documents, with each document as a
 * link. Autopay picks the wording: with it the sentence names the autopay authorization, the loan
 * agreement and the deposit agreement, without it only the last two. The deposit agreement and the
 * closing dot stand after the branch, so both wordings end alike.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { TermsLink } from '@/components/onboarding/terms/TermsText';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Props = {
  autopayEnabled: boolean;
  /** Addresses of the documents. */
  autopayLink?: string;
  tilLink?: string;
  /** The label of the button by which the customer agrees. */
  buttonText: string;
  /**
   * Used only when autopay is off, with `-til` behind it; the other wording has a fixed id.
   */
  testID: string;
};

/**
 * The label goes into the test id as it is, so `loan agreement` gives `terms-and-conditions-loan
 * agreement`, and a new wording of the string changes the id too.
 */
const DocumentLink = ({ label, url = '' }: { label: string; url?: string }) => (
  <TermsLink label={label} url={url} testID={`terms-and-conditions-${label}`} />
);

/** What the customer agrees to by opening the account. All of it can be read here. */
export function CreditBuilderPaymentReviewTermsAndConditionsV4(props: Props) {
  const { autopayEnabled, autopayLink = '', tilLink, buttonText, testID } = props;
  const loanAgreement = <DocumentLink label={templateTs1('tilLoanAgreementV2')} url={tilLink} />;
  return (
    <Text
      variant="title-xs-regular"
      color="contentTertiary"
      textAlign="center"
      marginHorizontal="s"
      marginBottom="m"
      testID={autopayEnabled ? 'credit-builder-payment-review-tcs-cell' : `${testID}-til`}
    >
      {autopayEnabled ? (
        <>
          {templateTs1('creditBuilderOnboardingPaymentReviewTermsV4Part1', { buttonText })}{' '}
          <TermsLink
            label={templateTs1('autoPayAutopayAuthorizationLinkNoPeriod')}
            url={autopayLink}
            testID="autopay"
          />
          {templateTs1('creditBuilderOnboardingPaymentReviewTermsV4Part2')} {loanAgreement}{' '}
          {templateTs1('creditBuilderOnboardingPaymentReviewTermsV4Part3')}{' '}
        </>
      ) : (
        <>
          {templateTs1('creditBuilderOnboardingPaymentReviewTermsV2Part1', { buttonText })}{' '}
          {loanAgreement} {templateTs1('creditBuilderTilTermsEnd')}{' '}
        </>
      )}
      <DocumentLink
        label={templateTs1('tilCreditBuilderDepositAgreement')}
        url={config.VANTU_CB_DEPOSIT_AGREEMENT}
      />
      {templateTs1('dot')}
    </Text>
  );
}
