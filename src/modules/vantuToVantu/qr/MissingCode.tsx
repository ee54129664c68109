import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface MissingCodeProps {
  size: number;
  isFetching: boolean;
  onRetry: () => unknown;
}

/** Holds the place of the customer's code while their user name isn't known. */
export const MissingCode = ({ size, isFetching, onRetry }: MissingCodeProps) =>
  isFetching ? (
    <Skeleton width={size} height={size} borderRadius={16} alignSelf="center" />
  ) : (
    <LoadFailedCard
      title={templateTs1('vantuToVantuQRCodeFailed')}
      onRetry={onRetry}
      testID="own-code-failed"
    />
  );
