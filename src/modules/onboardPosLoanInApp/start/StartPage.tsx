import { WaitingStep } from '@/components/onboarding/WaitingStep';
import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { templateTs1 } from '@/core/strings/templateTs1';
import { RetrievePOSLoanTimeoutError } from '@/domain/onboarding/onboardingErrors';
import { isLate, isLeft } from '@/domain/posLoan/inApp/useAwaitLoan';
import { useNextLoanPage } from '../useNextLoanPage';
import '@/components/posLoan/ending/strings';
import './strings';

interface Props {
  task: () => Promise<unknown>;
  /** The customer has no order at the shop's, and only asks what they could borrow. */
  onlyAsks?: boolean;
  testID: string;
}

/** The app works here. What can't go on says so, and can be tried again or left. */
export function StartPage({ task, onlyAsks = false, testID }: Props) {
  const { navigation } = useNextLoanPage();
  const start = () =>
    task().catch((error) => {
      if (isLeft(error)) return;
      if (!isPosLoanOnboardingForbiddenUserError(error)) throw error;
      navigation.navigate('PosLoanOnboardingUnassociatedUserModal');
    });
  return (
    <WaitingStep
      task={start}
      productType={PRODUCT_TYPES.VANTU_POS_LOAN}
      failedTitle={templateTs1(
        onlyAsks ? 'posLoanPrequalGenericErrorScreenTitle' : 'posLoanStartFailedTitle',
      )}
      explain={(error) => explain(error, onlyAsks)}
      testID={testID}
    />
  );
}

function explain(error: unknown, onlyAsks: boolean) {
  if (error instanceof RetrievePOSLoanTimeoutError && !onlyAsks) {
    return templateTs1('posLoanStartNotFoundText');
  }
  return isLate(error) ? templateTs1('posLoanStartLateText') : undefined;
}
