import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toCurrencyFormat } from '@/core/format/currency';
import { OTPInput } from '@/core/forms/otp/OTPInput';
import { StepUpFrame } from '@/core/layout/StepUpFrame';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { HeldPush } from '@/domain/transfers/progress/heldPushes';
import { CODE_LENGTH, type OnEnd, useCardPushStepUp } from './useCardPushStepUp';
import '@/domain/transfers/progress/strings';

interface CardPushStepUpModalProps {
  push: HeldPush;
  onEnd: OnEnd;
}

/** Asks for the code that lets money go to a card. Whoever leaves it cancels the transfer. */
export function CardPushStepUpModal({ push, onEnd }: CardPushStepUpModalProps) {
  const stepUp = useCardPushStepUp(push, onEnd);
  return (
    <StepUpFrame
      title={templateTs1('cardPushStepUpTitle')}
      onClose={stepUp.cancel}
      testID="card-push-step-up"
    >
      <CodePage push={push} {...stepUp} />
    </StepUpFrame>
  );
}

type CodePageProps = ReturnType<typeof useCardPushStepUp> & { push: HeldPush };

function CodePage({ push, work, errorText, cancel, ...stepUp }: CodePageProps) {
  const checkingText = work === 'checking' ? templateTs1('cardPushStepUpCheckingText') : '';
  useAccessibilityAnnouncement({
    stringToAnnounce: checkingText,
    shouldAnnounce: checkingText !== '',
  });
  return (
    <ScrollLayout
      keyboardShouldPersistTaps="handled"
      footer={
        <Button
          variant="tertiary"
          color="productCash"
          loading={work === 'canceling'}
          disabled={work !== undefined && work !== 'canceling'}
          onPress={cancel}
          analytics={['CardPushStepUpCancelButton']}
          testID="card-push-step-up-cancel"
        >
          {templateTs1('cardPushStepUpCancelButton')}
        </Button>
      }
    >
      <PageTitle
        title={templateTs1('cardPushStepUpHeader')}
        subtitle={templateTs1('cardPushStepUpSubtitle', {
          amount: toCurrencyFormat(push.transfer.amount),
          lastFour: push.transfer.toAccount.accountNumberLastFour,
        })}
      />
      <Box gap="m" marginVertical="m" paddingHorizontal="s">
        <OTPInput
          passcodeLength={CODE_LENGTH}
          value={stepUp.code}
          onChangeText={stepUp.type}
          isError={errorText !== undefined}
          errorText={errorText}
          tooltip={templateTs1('cardPushStepUpResendText')}
          tooltipLink={templateTs1('cardPushStepUpResendLink')}
          onTooltipLinkPress={stepUp.resend}
          product="Cash"
          testID="card-push-code"
        />
        {work && work !== 'canceling' ? <LoaderDots size={20} /> : null}
        {checkingText ? (
          <Text variant="body-s-regular" color="contentSecondary">
            {checkingText}
          </Text>
        ) : null}
      </Box>
    </ScrollLayout>
  );
}
