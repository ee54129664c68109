import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { QuestionPage, type QuestionPageProps } from '@/components/QuestionPage';
import type { Session } from '@/core/session/types';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { usePasscodeReset } from '@/domain/onboarding/signUp/usePasscodeReset';
import { DigitsEntry } from '../DigitsEntry';
import { usePasscodeLogin } from './usePasscodeLogin';
import './strings';

interface Props extends Pick<QuestionPageProps, 'backgroundColor'> {
  title: string;
  subtitle: string;
  onSignedIn: (session: Session) => Promise<unknown>;
  /** Says how to get a new passcode, where no page of the flow asks for one. */
  forgotText?: string;
  /** Leads to people who help, next to that text, once the customer has tried a few times. */
  onSupportPress?: () => void;
  /** Another way on than the passcode. */
  footer?: ReactNode;
  /** Else the one that the onboarding is for. */
  product?: ProductName;
  testID?: string;
}

/** Asks for the passcode of the account that the code belongs to, or leads to a new one. */
export function PasscodeLoginPage(props: Props) {
  const {
    title,
    subtitle,
    onSignedIn,
    forgotText,
    onSupportPress,
    footer,
    testID,
    backgroundColor,
    product,
  } = props;
  const { input, isSubmitting, lockedAccountModal, showReset } = usePasscodeLogin(onSignedIn);
  const [isStartingReset, setIsLoading] = useState(false);
  const navigation = useNavigation();
  const { startPasscodeReset } = usePasscodeReset({ navigation, setIsLoading });
  const { uiProduct } = useGetProduct();
  const resetLink = forgotText ? undefined : templateTs1('passcodeResetText');
  const supportLink = onSupportPress && showReset ? templateTs1('contactSupport') : undefined;
  return (
    <QuestionPage
      title={title}
      subtitle={subtitle}
      footer={footer}
      backgroundColor={backgroundColor}
      testID={testID}
    >
      <DigitsEntry
        input={input}
        isSubmitting={isSubmitting || isStartingReset}
        lockedAccountModal={lockedAccountModal}
        dotsAccessibilityLabel={templateTs1('passcodeInputAccessibilityLabel')}
        product={product ?? uiProduct}
        tooltip={forgotText ?? templateTs1('passcodeForgotText')}
        tooltipLink={supportLink ?? resetLink}
        onTooltipLinkPress={onSupportPress ?? (() => void startPasscodeReset(input.onChangeText))}
        testID="passcode-input"
      />
    </QuestionPage>
  );
}
