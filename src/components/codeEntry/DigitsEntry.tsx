import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useIsScreenFocused } from 'vantu-ui/hooks/useIsScreenFocused';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { LockedAccountModal } from '@/core/dialogs/LockedAccountModal';
import { OTPInput, type OTPInputProps } from '@/core/forms/otp/OTPInput';
import { useSubmitOnValid } from '@/core/forms/useSubmitOnValid';
import { useLoader } from '@/core/loader/useLoader';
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
  // Where the passcode is asked for on the way, this may wait for as long as the customer is on another page.
  const isPageShown = useIsScreenFocused();
  useLoader({ isLoading: isSubmitting && isPageShown, variant: 'transparent', skipDelay: true });
  return (
    <Box gap="m" paddingHorizontal="s">
      <OTPInput {...input} {...boxes} />
      {isSubmitting ? <LoaderDots size={20} /> : null}
      <LockedAccountModal {...lockedAccountModal} product={boxes.product} />
    </Box>
  );
}

export interface Refusal {
  /** Shown under the boxes; an empty one only marks them. */
  text: string;
  /** The digits may well be right and stay, to be sent again. */
  keepsDigits?: boolean;
}

interface Options {
  length: number;
  /** Rejects when the digits don't lead on; "more" asks for others in the same place. */
  submit: (digits: string) => Promise<void> | Promise<'more' | undefined>;
  explain: (error: unknown) => Refusal;
}

/** A code or passcode that is sent as soon as its last digit is in. */
export function useDigitsEntry({ length, submit, explain }: Options) {
  const [digits, setDigits] = useState('');
  const [refusal, setRefusal] = useState<Refusal>();
  const [isSubmitting, setIsSubmitting] = useState(false);

  const send = async () => {
    if (isSubmitting) return;
    setIsSubmitting(true);
    setRefusal(undefined);
    try {
      if ((await submit(digits)) === 'more') setDigits('');
    } catch (error) {
      const reason = explain(error);
      if (!reason.keepsDigits) setDigits('');
      setRefusal(reason);
    }
    setIsSubmitting(false);
  };

  useSubmitOnValid({
    isValid: digits.length === length,
    hasErrors: refusal !== undefined,
    onSubmit: send,
  });

  return {
    isSubmitting,
    /** Given when the same digits may be sent again. */
    retry: refusal?.keepsDigits ? send : undefined,
    clear: () => {
      setDigits('');
      setRefusal(undefined);
    },
    input: {
      passcodeLength: length,
      value: digits,
      isError: refusal !== undefined,
      errorText: refusal?.text,
      onChangeText: (text: string) => {
        setDigits(text);
        setRefusal(undefined);
      },
    },
  };
}
