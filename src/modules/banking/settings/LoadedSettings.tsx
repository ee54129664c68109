/*
 * Holds back a group of settings until both the banking permissions and the pockets have been
 * read, with a three-cell skeleton and a failure title for the time before. The skeleton and the
 * failed state derive their test ids from the one passed in.
 */
import type { ReactNode } from 'react';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { together } from '@/core/api/reading';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { Loaded } from '@/core/layout/Loaded';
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
  // Pockets are fetched again on each mount even when cached, because the settings shown depend on
  // their present state.
  const pockets = useGetBankingPocketsQuery({ userId }, { refetchOnMountOrArgChange: true });
  // Only starts the reading of the constants; its result isn't part of the query below, so it
  // doesn't hold the settings back.
  useGetConstantsQuery();
  return (
    <Loaded
      query={together(permissions, pockets)}
      skeleton={<CardSectionSkeleton numberOfCells={3} testID={`${testID}-skeleton`} />}
      failedTitle={templateTs1('bankingSettingsLoadFailed')}
      failedTestID={`${testID}-failed`}
    >
      {() => children}
    </Loaded>
  );
}
