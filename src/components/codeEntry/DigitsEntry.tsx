import { Box } from 'vantu-ui/atoms/Box';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { LockedAccountModal } from '@/core/dialogs/LockedAccountModal';
import { OTPInput, type OTPInputProps } from '@/core/forms/otp/OTPInput';
import { useLoader } from '@/core/loader/useLoader';
import type { useDigitsEntry } from './useDigitsEntry';
import type { useSignInRefusal } from './useSignInRefusal';

type Props = Pick<
  OTPInputProps,
  | 'dotsAccessibilityLabel'
  | 'onTooltipLinkPress'
  | 'product'
  | 'testID'
  | 'tooltip'
  | 'tooltipLink'
  | 'tooltipLinkColor'
> &
  Pick<ReturnType<typeof useDigitsEntry>, 'input' | 'isSubmitting'> &
  Pick<ReturnType<typeof useSignInRefusal>, 'lockedAccountModal'>;

/** The boxes for a code or passcode, which needs no button. */
export function DigitsEntry({ input, isSubmitting, lockedAccountModal, ...boxes }: Props) {
  useLoader({ isLoading: isSubmitting, variant: 'transparent', skipDelay: true });
  return (
    <Box gap="m" paddingHorizontal="s">
      <OTPInput {...input} {...boxes} />
      {isSubmitting ? <LoaderDots size={20} /> : null}
      <LockedAccountModal {...lockedAccountModal} product={boxes.product} />
    </Box>
  );
}
