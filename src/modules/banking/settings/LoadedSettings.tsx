import type { ReactNode } from 'react';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useBankingPermissions } from '@/domain/bankingUser/useBankingPermissions';
import './strings';

interface LoadedSettingsProps {
  children: ReactNode;
  testID: string;
}

/** Shows settings once it is known how they stand: until then, nothing may look switched off. */
export function LoadedSettings({ children, testID }: LoadedSettingsProps) {
  const userId = useAppSelector(selectUserId);
  const permissions = useBankingPermissions();
  const pockets = useGetBankingPocketsQuery({ userId }, { refetchOnMountOrArgChange: true });
  useGetConstantsQuery();
  if (permissions.isKnown && pockets.data) return children;

  const hasFailed = permissions.hasFailed || pockets.isError;
  return hasFailed ? (
    <LoadFailedCard title={templateTs1('bankingSettingsLoadFailed')} testID={`${testID}-failed`} />
  ) : (
    <CardSectionSkeleton numberOfCells={3} testID={`${testID}-skeleton`} />
  );
}
