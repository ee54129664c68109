import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ApplicationReviewScreenTemplate } from '@/components/onboarding/ApplicationReviewScreenTemplate';
import { CreditBuilderReviewTermsAndConditions } from '@/components/onboarding/terms/lendingTerms';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { templateTs1 } from '@/core/strings/templateTs1';
import { determineCreditBuilderResponseState } from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import { useCreditBuilderDecision } from '@/domain/creditBuilder/onboarding/useCreditBuilderDecision';
import { isSubmitted } from '@/domain/onboarding/arrivals';
import type { OnboardingRoute } from '@/domain/onboarding/nextScreen/determineStateData';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import { useReadApplicationToSend } from '@/domain/onboarding/submission/newTerms';
import { useAcceptTCs } from '@/domain/onboarding/submission/useAcceptTCs';
import { useSendApplication } from '@/domain/onboarding/submission/useSendApplication';
import { useStepTask } from '@/domain/onboarding/useStepTask';
import type { OnboardingRoutes } from '../../routes';
import { useGetReviewItemsList } from './useGetReviewItemsList';
import { useReviewTerms } from './useReviewTerms';
import '@/components/onboarding/strings';

const logger = new EnhancedLogger({ namespace: 'Credit Builder Review Screen', teamTag: 'CRED' });

type Props = NativeStackScreenProps<OnboardingRoutes, 'CreditBuilderReviewScreen'>;

/** The review of somebody who signs up for a credit builder account. */
export function CreditBuilderReviewScreen({ navigation }: Props) {
  const terms = useReviewTerms(navigation);
  const { submit, isBusy } = useSubmission(navigation, terms.termsAndConditionDocs);
  return (
    <ApplicationReviewScreenTemplate
      handleSubmit={submit}
      reviewItems={useGetReviewItemsList()}
      termsAndConditionDocs={terms.termsAndConditionDocs}
      ecbsvRequired={terms.ecbsvRequired}
      Terms={CreditBuilderReviewTermsAndConditions}
      buttonText={templateTs1('creditBuilderOnboardingReviewSubmitButton')}
      buttonLoading={terms.isLoading || isBusy}
      buttonAnalytics={['CreditBuilderReviewSubmitButton']}
      buttonColor="productCreditBuilder"
      product="CreditBuilder"
      testID="credit-builder-review-screen"
    />
  );
}

/** Submits the application, once, and only then waits for what becomes of it. */
function useSubmission(navigation: Props['navigation'], documents: TermsReference[]) {
  const readApplication = useReadApplicationToSend();
  const acceptTerms = useAcceptTCs(logger);
  const sendApplication = useSendApplication();
  const awaitDecision = useCreditBuilderDecision();
  const [submit, isBusy] = useStepTask(async () => {
    const application = await readApplication();
    if (!application || !isSubmitted(application)) {
      await sendApplication(application, await acceptTerms(documents));
    }
    const decided = await awaitDecision();
    if (decided)
      openOnboardingRoute(navigation, addressOf(determineCreditBuilderResponseState(decided)));
  });
  useLoader({
    isLoading: isBusy,
    loadingText: { title: templateTs1('onboardBankingSubmittingText') },
    iconColor: 'productCreditBuilderPrimary',
  });
  return { submit, isBusy };
}

/** The sign-up has these pages itself; the others stand in the product's own stack. */
const OWN_PAGES = ['OnboardingStartUserAuthScreen', 'UnexpectedApplicationStateScreen'];

const addressOf = ({ name, params }: OnboardingRoute): OnboardingRoute =>
  OWN_PAGES.includes(name)
    ? { name }
    : { name: 'CreditBuilderOnboarding', params: { screen: name, params } };
