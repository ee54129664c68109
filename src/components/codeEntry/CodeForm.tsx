/*
 * Connects the state of a code form to the digit boxes, adding the texts and the link under them.
 * That link has two uses: it sends the same digits again when the form offers a retry, and
 * otherwise asks for a new code.
 */
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { DigitsEntry } from './DigitsEntry';
import type { useCodeForm } from './useCodeForm';
import './strings';

interface Props {
  form: ReturnType<typeof useCodeForm>;
  onResendPress: () => void;
  /** Else the one that the onboarding is for. */
  product?: ProductName;
  testID?: string;
}

/** The boxes for a one-time code, and the way to a new one. */
export function CodeForm(props: Props) {
  const { form, onResendPress, testID = 'passwordless-input', product } = props;
  // `retry` decides both the label of the link and what it does, so the two can't disagree.
  const { input, isSubmitting, lockedAccountModal, retry } = form;
  // Called even when `product` is given, because a hook must run on every render.
  const { uiProduct } = useGetProduct();
  return (
    <DigitsEntry
      input={input}
      isSubmitting={isSubmitting}
      lockedAccountModal={lockedAccountModal}
      product={product ?? uiProduct}
      tooltip={templateTs1('passwordlessCodeDidNotReceiveButton')}
      tooltipLink={templateTs1(
        retry ? 'passwordlessCodeRetryButton' : 'passwordlessCodeResendButton',
      )}
      onTooltipLinkPress={retry ?? onResendPress}
      testID={testID}
    />
  );
}
