import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { ContactSupportSheet } from '@/components/codeEntry/ContactSupportSheet';
import { QuestionPage } from '@/components/QuestionPage';
import { OTPInput } from '@/core/forms/otp/OTPInput';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useMergeCode } from './useMergeCode';
import '../strings';

/** Asks for the code that shows the other account to be the customer's too. */
export function CompleteEmailAccountRecoveryMergeScreen() {
  const { email, input, isMerging, isSubmitting, resend, retry, uiProduct } = useMergeCode();
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  useLoader({ isLoading: isSubmitting && !isMerging, variant: 'transparent', skipDelay: true });
  useLoader({
    isLoading: isMerging,
    variant: 'opaque',
    loadingText: {
      title: templateTs1('accountRecoveryMergeLoadingTitle'),
      subtitle: templateTs1('accountRecoveryMergeLoadingSubtitle'),
    },
  });
  return (
    <>
      <QuestionPage
        title={templateTs1('accountRecoveryMergeCodeTitle')}
        subtitle={
          email
            ? templateTs1('accountRecoveryMergeCodeSubtitle', { email })
            : templateTs1('accountRecoveryMergeCodeSubtitleWithoutEmail')
        }
        footer={
          <Button
            variant="tertiary"
            color={getProductButtonColor(uiProduct)}
            analytics={['AccountRecoveryMergeNoAccessButton']}
            onPress={openSheet}
            testID="account-recovery-no-access"
          >
            {templateTs1('accountRecoveryMergeNoAccessButton')}
          </Button>
        }
        testID="account-recovery-code"
      >
        <Box paddingHorizontal="s">
          <OTPInput
            {...input}
            product={uiProduct}
            tooltip={templateTs1('passwordlessCodeDidNotReceiveButton')}
            tooltipLink={templateTs1(
              retry ? 'passwordlessCodeRetryButton' : 'passwordlessCodeResendButton',
            )}
            onTooltipLinkPress={retry ?? (() => void resend())}
            dotsAccessibilityLabel={templateTs1('otpInputAccessibilityLabel')}
            testID="account-recovery-code-input"
          />
        </Box>
      </QuestionPage>
      <ContactSupportSheet
        actionSheetRef={actionSheetRef}
        onPress={closeSheet}
        product={uiProduct}
      />
    </>
  );
}
