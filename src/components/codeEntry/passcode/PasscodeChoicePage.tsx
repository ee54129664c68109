/*
 * Draws both steps of choosing a passcode as one page, whose title and accessibility label follow
 * the step. It holds no state of its own: the digits, the step and the submitting flag come in
 * through choice, and use2StepSetAuth0PasscodeForm returns that together with the modal for a
 * locked account.
 */
import type { ColorKey } from 'vantu-ui/theme/colors';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { DigitsEntry } from '../DigitsEntry';
import type { useSignInRefusal } from '../useSignInRefusal';
import type { usePasscodeChoice } from './usePasscodeChoice';
import './choiceStrings';

type Props = Pick<ReturnType<typeof useSignInRefusal>, 'lockedAccountModal'> & {
  choice: ReturnType<typeof usePasscodeChoice>;
  backgroundColor?: ColorKey;
  testIDs?: { page: string; title: string; input: string };
};

/**
 * Used only as a whole: a caller that passes testIDs has to give all three.
 */
const TEST_IDS = { page: 'set-passcode', title: 'set-passcode-title', input: 'passcode-input' };

/** Asks for a new passcode, twice. */
export function PasscodeChoicePage(props: Props) {
  const { choice, lockedAccountModal, backgroundColor, testIDs = TEST_IDS } = props;
  const { step, input, isSubmitting } = choice;
  const { uiProduct } = useGetProduct();
  // Every step other than CREATE shows the confirming texts.
  return (
    <QuestionPage
      title={templateTs1(step === 'CREATE' ? 'setPasscodeTitle' : 'setPasscodeConfirmTitle')}
      subtitle={templateTs1('setPasscodeSubtitle')}
      backgroundColor={backgroundColor}
      testID={testIDs.page}
      titleTestID={testIDs.title}
    >
      <DigitsEntry
        input={input}
        isSubmitting={isSubmitting}
        lockedAccountModal={lockedAccountModal}
        dotsAccessibilityLabel={templateTs1(
          step === 'CREATE' ? 'passcodeInputAccessibilityLabel' : 'passcodeAgainAccessibilityLabel',
        )}
        product={uiProduct}
        testID={testIDs.input}
      />
    </QuestionPage>
  );
}
