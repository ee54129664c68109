import { Box } from 'vantu-ui/atoms/Box';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { LockedAccountModal } from '@/core/dialogs/LockedAccountModal';
import { OTPInput } from '@/core/forms/inputs/otp/OTPInput';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { UnassociatedUserModal } from './UnassociatedUserModal';
import type { useCodeForm } from './useCodeForm';
import './strings';

interface Props {
  form: ReturnType<typeof useCodeForm>;
  onResendPress: () => void;
}

/** The boxes for a code, which needs no button, and the way to a new one. */
export function CodeForm({ form, onResendPress }: Props) {
  const { input, isSubmitting, retry } = form;
  useLoader({ isLoading: isSubmitting, variant: 'transparent', skipDelay: true });
  return (
    <Box gap="m" paddingHorizontal="s">
      <OTPInput
        {...input}
        tooltip={templateTs1('passwordlessCodeDidNotReceiveButton')}
        tooltipLink={templateTs1(
          retry ? 'passwordlessCodeRetryButton' : 'passwordlessCodeResendButton',
        )}
        onTooltipLinkPress={retry ?? onResendPress}
        testID="passwordless-input"
      />
      {isSubmitting ? <LoaderDots size={20} testID="code-loader" /> : null}
      <UnassociatedUserModal {...form.unassociatedUserModal} />
      <LockedAccountModal {...form.lockedAccountModal} />
    </Box>
  );
}
