import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectAllPocketNames } from '@/domain/banking/pockets/pocketSelectors';
import { PocketNamePage } from './PocketNamePage';
import './strings';

/** Begins a savings goal with its name. */
export function NewPocketNamePage({ onSubmit }: { onSubmit: (name: string) => void }) {
  const userId = useAppSelector(selectUserId);
  // A goal may have been made on another device, or by a try whose reply got lost.
  useGetBankingPocketsQuery({ userId }, { refetchOnMountOrArgChange: true });
  return (
    <PocketNamePage
      title={templateTs1('createSaveGoalHeader')}
      subtitle={templateTs1('createSaveGoalSubheader')}
      takenNames={useAppSelector(selectAllPocketNames(userId))}
      buttonAnalytics={['CreateNewPocketName']}
      onSubmit={onSubmit}
      testID="goal-name"
    />
  );
}
