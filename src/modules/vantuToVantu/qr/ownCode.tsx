import { useEffect } from 'react';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { parseUserMonogramColor } from '@/components/PradelContactAvatar';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import {
  selectProfileUserLastNameDisplay,
  selectProfileUserMonogramColor,
  selectProfileUserPreferredNameDisplay,
} from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingUsersUserIdQuery } from '@/domain/bankingUser/bankingUsersApi';
import './strings';

/** What the customer's own code is made of. Without a user name there is no code. */
export function useOwnCode() {
  const userId = useAppSelector(selectUserId);
  const { data, isFetching, refetch } = useGetBankingUsersUserIdQuery({ userId });
  useEffect(() => void QRCodeWithProfile.preload(), []);
  return {
    username: data?.username,
    monogram: {
      name: useAppSelector(selectProfileUserPreferredNameDisplay),
      lastName: useAppSelector(selectProfileUserLastNameDisplay),
      monogramColor: parseUserMonogramColor(useAppSelector(selectProfileUserMonogramColor)),
    },
    isFetching,
    refetch,
  };
}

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

/** What draws codes is large, and few who pay people show theirs. */
export const QRCodeWithProfile = lazyScreen(
  () => import('./QRCodeWithProfile'),
  'QRCodeWithProfile',
  ({ qrSize = 0, hasFailed, onRetry }) => (
    <MissingCode size={qrSize} isFetching={!hasFailed} onRetry={onRetry} />
  ),
);
