import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { NavigationPageIndicator } from 'vantu-ui/molecules/NavigationPageIndicator';
import { useStepOfRoute } from '@/components/onboarding/useStepOfRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardInAppOnboardingRoutes } from '../routes';
import '@/core/products/productStrings';

/** The card's name over a page that is no step. */
export const CreditCardHeaderTitle = ({ testID }: { testID: string }) => (
  <Text
    accessibilityRole="header"
    variant="title-xs-regular-corvel"
    color="contentPrimary"
    numberOfLines={1}
    marginVertical="xs"
    testID={testID}
  >
    {templateTs1('creditCard')}
  </Text>
);

/** The step that a flow's header shows, and keeps from one page to the next. */
export type ShownStep = { stored: number | undefined; store: (step: number) => void };

interface Props extends ShownStep {
  /** At which step each route stands; counted from 0. */
  steps: Partial<Record<string, number>>;
  totalSteps: number;
  /** Begins the test ids of the title and of the bars. */
  testID: string;
}

/** The same with how far the application has come. */
export function CreditCardProgressTitle({ totalSteps, testID, ...step }: Props) {
  const currentStep = useStepOfRoute(step);
  return (
    <Box alignItems="center">
      <CreditCardHeaderTitle testID={`${testID}-navigation-header-title`} />
      <NavigationPageIndicator
        currentStep={currentStep}
        totalSteps={totalSteps}
        product="CreditCard"
        testID={`${testID}-progress-bar`}
      />
    </Box>
  );
}

/** Two pages of questions, in the order that fits what is on file, the offer, and the end. */
export const PROGRESS_STEPS: Partial<Record<keyof CreditCardInAppOnboardingRoutes, number>> = {
  CreditCardInAppOnboardingProfileInfoNonKycScreen: 0,
  CreditCardInAppOnboardingPersonalInformationKycScreen: 0,
  CreditCardInAppOnboardingPersonalInformationNonKycScreen: 1,
  CreditCardInAppOnboardingProfileInformationKycScreen: 1,
  CreditCardInAppOnboardingOfferScreen: 2,
  CreditCardInAppOnboardingAcceptedScreen: 3,
  CreditCardInAppOnboardingDeclinedScreen: 3,
};

export const TOTAL_STEPS = 4;
