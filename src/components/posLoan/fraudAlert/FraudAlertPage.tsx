import { Box } from 'vantu-ui/atoms/Box';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const WORDS = {
  consent: [
    'posLoanOnboardingFactaConsentPageHeader',
    'posLoanOnboardingFactaConsentPageSubheader',
  ],
  otherNumber: ['posLoanOnboardingFactaMismatchTitle', 'posLoanOnboardingFactaMismatchSubtitle'],
  textSent: ['posLoanOnboardingFactaTextConfirmTitle', 'posLoanOnboardingFactaTextConfirmSubtitle'],
} as const;

interface Props {
  /** The alert names the applicant's number, or another one, which then gets a text message. */
  kind: keyof typeof WORDS;
  last4PhoneNumber?: string;
  /** Without it the page waits. */
  onContinue?: () => void;
  isBusy?: boolean;
  testID: string;
}

/** The credit file holds a fraud alert, so that the lender has to be sure of the applicant. */
export function FraudAlertPage(props: Props) {
  const { kind, last4PhoneNumber = '••••', onContinue, isBusy, testID } = props;
  const [title, subtitle] = WORDS[kind];
  const continueButtonText = templateTs1('posLoanOnboardingFactaConsentPageContinueButton');
  const variables = { last4PhoneNumber, continueButtonText };
  return (
    <InformationWithFooterTemplate
      backgroundColor="backgroundSecondary"
      image={<IconCircle name="GenericCheck" product="Loans" testID="checkout-ready-check-icon" />}
      title={templateTs1(title, variables)}
      subtitle={templateTs1(subtitle, variables)}
      content={
        onContinue ? undefined : (
          <Box alignItems="center" marginTop="xl">
            <LoaderDots size={20} variant="productLoansPrimary" />
          </Box>
        )
      }
      buttonText={continueButtonText}
      buttonColor="productLoans"
      buttonOnPress={onContinue}
      ctaLoading={isBusy}
      hideFooterButton={!onContinue}
      testID={testID}
    />
  );
}
