import { useToast } from 'vantu-ui/organisms/toast/useToast';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { copyText } from '@/platform/copyText';
import '@/core/strings/commonStrings';

const logger = baseLogger.extend('Copy');

/** Copies a text and says so, in the given words, or else that it couldn't be copied. */
export function useCopy(product: ProductName) {
  const toast = useToast();
  return (text: string, copied: string) =>
    copyText(text).then(
      () => toast.show({ header: copied, product }),
      (error) => {
        logger.error('Failed to copy value', { error });
        toast.show({ header: templateTs1('copyFailedToast'), isFailure: true, product });
      },
    );
}
