/*
 * Asks for the customer's agreement before the lender is asked for an amount. LoadedLoan hands
 * over the loan, useLoanTerms turns it into the documents to agree to, and pressing the button
 * passes those same documents to apply. If the terms fail to load, a failure card takes the place
 * of the legal text.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { TermsLinks } from '@/components/onboarding/terms/TermsLinks';
import { TermsText } from '@/components/onboarding/terms/TermsText';
import { LoadedLoan } from '@/components/posLoan/inApp/LoadedLoan';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { baseLogger } from '@/core/logger/baseLogger';
import type { TermsDocument } from '@/core/products/termsAndConditions';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { useApplyForLoan } from '../start/useApplyForLoan';
import { useLoanTerms } from '../start/useLoanTerms';
import './strings';
import '../strings';

/** Has the customer agree that the lender is asked how much they could borrow. */
export const PosLoanPrequalEligibilityCheckScreen = () => (
  <LoadedLoan>{(loan) => <EligibilityCheck loan={loan} />}</LoadedLoan>
);

/**
 * Created once for the module and handed to useApplyForLoan, so what that hook logs for this page
 * goes through a logger of its own.
 */
const logger = baseLogger.extend('Pos Loan Prequal Eligibility Check');
const TEST_ID = 'pos-loan-prequal-eligibility-check';

/**
 * A component of its own because its hooks need a loan, which exists only once LoadedLoan calls
 * its child function.
 */
function EligibilityCheck({ loan }: { loan: PosLoan }) {
  // The button stays disabled until hasTerms is true, so nobody can agree before that. Whether the
  // card or the text is shown depends on hasFailed alone.
  const { documents, hasTerms, hasFailed } = useLoanTerms(loan);
  const apply = useApplyForLoan({ sendingText: templateTs1('posLoanPrequalSending'), logger });
  return (
    <ModularInterstitial
      product="Loans"
      HeaderIllustration={
        <ThemedImage
          source={require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm3.png')}
          width={124}
          height={124}
          alignSelf="center"
          aria-hidden
        />
      }
      Header={
        <Headline
          size="large"
          title={templateTs1('posLoanPrequalEligibilityTitle')}
          subtitle={templateTs1('posLoanPrequalEligibilitySubtitle')}
          testID={TEST_ID}
        />
      }
      Disclaimer={
        <Box marginHorizontal="xxl" marginVertical="m" gap="m">
          {hasFailed ? (
            <LoadFailedCard
              title={templateTs1('posLoanTermsFailedTitle')}
              testID={`${TEST_ID}-terms-failed`}
            />
          ) : (
            <PosLoanPrequalEligibilityCheckTermsAndConditions termsAndConditions={documents} />
          )}
        </Box>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            disabled={!hasTerms}
            onPress={() => apply(documents)}
            analytics={['PosLoanPrequalEligibilityCheckAgreeButton']}
            testID={TEST_ID}
          >
            {templateTs1('posLoanOnboardingAgreeAndContinue')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={`${TEST_ID}-screen`}
    />
  );
}

type TermsProps = { termsAndConditions: TermsDocument[] };

/**
 * The first text depends on whether there are documents. With at least one, the sentence ends in
 * "and agree to the " and the links complete it; with an empty list, a sentence that is whole
 * without links is used instead. The two texts below are shown in both cases.
 */
function PosLoanPrequalEligibilityCheckTermsAndConditions({ termsAndConditions }: TermsProps) {
  // The same string key as on the button, so the label quoted in the legal text matches the one
  // the customer taps.
  const buttonText = templateTs1('posLoanOnboardingAgreeAndContinue');
  return (
    <>
      <TermsText>
        {templateTs1(
          termsAndConditions.length > 0
            ? 'posLoanPrequalEligibilityCheckTermsAndConditionsPart1'
            : 'posLoanPrequalEligibilityCheckConsent',
          { buttonText },
        )}
        <TermsLinks documents={termsAndConditions} />
      </TermsText>
      <TermsText testID="onboarding-review-terms-ecbsv">
        {templateTs1('onboardingReviewTermsECBSV', { buttonText })}
      </TermsText>
      <TermsText>{templateTs1('onboardingReviewLoanDisclosure')}</TermsText>
    </>
  );
}
