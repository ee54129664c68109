import { useRef } from 'react';
import { GenericLastFourVerificationForm } from '@/components/codeEntry/GenericLastFourVerificationForm';
import {
  isBankingMoneyMovementStepUpIncorrectInputApiError as isWrongAnswer,
  isBankingMoneyMovementStepUpMaxAttemptsMetApiError as isWrongTooOften,
} from '@/core/api/apiErrorPredicates';
import { StepUpFrame } from '@/core/layout/StepUpFrame';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type AppUserRecipient,
  describeRecipient,
} from '@/domain/vantuToVantu/directory/recipients';
import { useBankingCommandVerifyRecipientMutation } from '@/domain/vantuToVantu/sendApi';
import './strings';

const logger = baseLogger.extend('VANTU TO VANTU Recipient Verification Step Up');

interface Props {
  recipient: AppUserRecipient;
  onVerified: () => void;
  onClose: () => void;
}

/** A mistyped user name finds a stranger; whoever knows the phone number means this person. */
export function RecipientVerificationStepUpModal({ recipient, onVerified, onClose }: Props) {
  const userId = useAppSelector(selectUserId);
  const [verifyRecipient, { error, reset }] = useBankingCommandVerifyRecipientMutation();
  const isAsking = useRef(false);
  const person = describeRecipient(recipient);

  async function verify({ lastFour }: { lastFour: string }) {
    if (isAsking.current) return;
    isAsking.current = true;
    const reply = await verifyRecipient({
      user_id: userId,
      recipient_username: recipient.username,
      phone_number_last_four: lastFour,
    });
    isAsking.current = false;
    if (!reply.error) return onVerified();
    logger.warn('Unable to verify the recipient', { error: reply.error, team_tag: 'MONEY' });
  }

  return (
    <StepUpFrame
      title={templateTs1('recipientCheckTitle')}
      onClose={() => isAsking.current || onClose()}
      testID="recipient-verification-step-up"
    >
      <GenericLastFourVerificationForm
        headerText={templateTs1('recipientCheckHeader', person)}
        subHeaderText={templateTs1('recipientCheckSubHeader', person)}
        inputPlaceholderText={templateTs1('recipientCheckLabel')}
        buttonText={templateTs1('continue')}
        buttonAnalytics={['VantuToVantuVerifyRecipientButton']}
        onSubmit={verify}
        isDisabled={isWrongTooOften(error)}
        apiErrorText={error ? explain(error) : undefined}
        resetApiErrorText={reset}
        secureTextEntry={false}
        product="Cash"
        testID="recipient-verification-form"
      />
    </StepUpFrame>
  );
}

function explain(error: unknown): string {
  if (isWrongTooOften(error)) return templateTs1('recipientCheckLockedText');
  return templateTs1(isWrongAnswer(error) ? 'recipientCheckWrongText' : 'recipientCheckFailedText');
}
