import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandRenamePocketMutation } from '@/domain/banking/commands/pocketCommands';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { selectAllPocketNames } from '@/domain/banking/pockets/pocketSelectors';
import { PocketNamePage } from '../../goal/PocketNamePage';
import '../strings';
import { useSavePocketNavigation } from '../useSavePocketNavigation';
import { PocketToChange } from './PocketToChange';
import { usePocketChange } from './usePocketChange';

export const RenameUserCreatedSavePocketScreen = ({
  route,
}: StaticScreenProps<{ pocketId: string }>) => (
  <PocketToChange pocketId={route.params.pocketId}>
    {(pocket) => <RenamePage pocket={pocket} />}
  </PocketToChange>
);

function RenamePage({ pocket }: { pocket: BankingPocket }) {
  const { pocket_id, pocket_emoji, pocket_icon_config } = pocket;
  const { goBack } = useSavePocketNavigation();
  const userId = useAppSelector(selectUserId);
  const { change, isBusy } = usePocketChange();
  const [rename] = useBankingCommandRenamePocketMutation();
  // The list has the new name while the page still shows.
  const [takenNames] = useState(useAppSelector(selectAllPocketNames(userId)));
  async function submit(pocket_name: string) {
    const isRenamed = await change(
      // The command sets all that the pocket is known by.
      () => rename({ pocket_id, pocket_name, pocket_emoji, pocket_icon_config }),
      templateTs1('savePocketGoalUpdated'),
    );
    if (isRenamed) goBack();
  }
  return (
    <PocketNamePage
      title={templateTs1('renameSavePocketHeader')}
      name={pocket.name}
      takenNames={takenNames}
      buttonAnalytics={['RenameSavePocket']}
      isBusy={isBusy}
      onSubmit={submit}
      testID="rename-pocket"
    />
  );
}
