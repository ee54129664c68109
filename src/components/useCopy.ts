import { useToast } from 'vantu-ui/organisms/toast/useToast';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import { copyText } from '@/platform/copyText';
import '@/core/strings/commonStrings';

/** Copies a text and says so, in the given words, or else that it couldn't be copied. */
export function useCopy(product: ProductName) {
  const toast = useToast();
  return (text: string, copied: string) =>
    copyText(text).then(
      () => toast.show({ header: copied, product }),
      () => toast.show({ header: templateTs1('copyFailedToast'), isFailure: true, product }),
    );
}
