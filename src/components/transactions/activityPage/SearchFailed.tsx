import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useLoadFailedText } from '@/core/layout/useLoadFailedText';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface SearchFailedProps {
  /** It was a later page that couldn't be fetched. */
  hasRows: boolean;
  onRetry: () => unknown;
  product?: ProductName;
  testID: string;
}

/** Stands where the rows, or more of them, would be. */
export const SearchFailed = ({ hasRows, onRetry, product, testID }: SearchFailedProps) => (
  <ListMessage
    title={
      hasRows ? templateTs1('transactionSearchMoreFailed') : templateTs1('transactionSearchFailed')
    }
    text={useLoadFailedText()}
    buttonText={templateTs1('transactionSearchRetry')}
    buttonColor={product && `product${product}`}
    onPress={() => void onRetry()}
    analytics={['TransactionSearchRetry']}
    testID={`${testID}-failed`}
  />
);
