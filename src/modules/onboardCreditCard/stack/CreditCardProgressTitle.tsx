import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { NavigationPageIndicator } from 'vantu-ui/molecules/NavigationPageIndicator';
import { useStepOfRoute } from '@/components/onboarding/useStepOfRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/products/productStrings';

const CreditCardHeaderTitle = ({ testID }: { testID: string }) => (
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

export interface Progress {
  /** At which step each route stands; counted from 0. */
  steps: Partial<Record<string, number>>;
  totalSteps: number;
  /** Begins the test id of the bars, and of the title that has none of its own. */
  testID: string;
  titleTestID?: string;
}

interface Props extends Progress {
  /** The step last shown, from which the bars move on. */
  stored: number | undefined;
  store: (step: number) => void;
}

/** The same with how far the application has come. */
export function CreditCardProgressTitle({ totalSteps, testID, titleTestID, ...step }: Props) {
  const currentStep = useStepOfRoute(step);
  return (
    <Box alignItems="center">
      <CreditCardHeaderTitle testID={titleTestID ?? `${testID}-navigation-header-title`} />
      <NavigationPageIndicator
        currentStep={currentStep}
        totalSteps={totalSteps}
        product="CreditCard"
        testID={`${testID}-progress-bar`}
      />
    </Box>
  );
}
