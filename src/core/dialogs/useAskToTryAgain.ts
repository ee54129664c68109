import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSpeedBumpDialog } from './useSpeedBumpDialog';

interface Reason {
  header: string;
  body: string;
  product?: ProductName;
}

/** Gives a function that says why something didn't begin, and tells whether the customer tries again. */
export function useAskToTryAgain() {
  const { showDialog } = useSpeedBumpDialog();
  return ({ header, body, product }: Reason) =>
    new Promise<boolean>((resolve) => {
      const leave = () => resolve(false);
      showDialog({
        header,
        primaryBody: body,
        product,
        primaryButton: { text: templateTs1('tryAgain'), onPress: () => resolve(true) },
        secondaryButton: { text: templateTs1('cancel'), onPress: leave },
        onCloseButton: leave,
      });
    });
}
