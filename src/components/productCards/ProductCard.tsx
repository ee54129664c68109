import type { ComponentType, ReactNode } from 'react';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRefreshWithHome } from '@/domain/l1Queries/refreshHome';
import { BankCardError } from './BankCardError';
import './strings';

type ProductCardProps<Data> = {
  /** What the card shows; absent while it isn't known. */
  data?: Data;
  hasFailed: boolean;
  refetch: () => unknown;
  /** The product. */
  eyebrow: string;
  Skeleton: ComponentType;
  testID: string;
  children: (data: Data) => ReactNode;
};

/** A product's card, what keeps its place, or what is said when there is nothing to show. */
export function ProductCard<Data>(props: ProductCardProps<Data>) {
  const { data, hasFailed, refetch, eyebrow, Skeleton, testID, children } = props;
  useRefreshWithHome(refetch);
  if (data !== undefined) return children(data);
  if (!hasFailed) return <Skeleton />;
  return (
    <BankCardError
      eyebrow={eyebrow}
      bodyHeader={templateTs1('bankCardErrorTitle')}
      bodyText={templateTs1('bankCardErrorBody')}
      onRetry={() => void refetch()}
      testID={`${testID}-error`}
    />
  );
}
