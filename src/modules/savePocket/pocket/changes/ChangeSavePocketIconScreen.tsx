import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ColorData, findDataIndexOrDefault, IconData } from '@/components/accountIcons/GoalIcon';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandRenamePocketMutation } from '@/domain/banking/commands/pocketCommands';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { GoalIconPicker } from '../../goal/GoalIconPicker';
import { GoalPreview } from '../../goal/GoalPreview';
import '../strings';
import { useSavePocketNavigation } from '../useSavePocketNavigation';
import { PocketToChange } from './PocketToChange';
import { usePocketChange } from './usePocketChange';

export const ChangeSavePocketIconScreen = ({ route }: StaticScreenProps<{ pocketId: string }>) => (
  <PocketToChange pocketId={route.params.pocketId}>
    {(pocket) => <IconPage pocket={pocket} />}
  </PocketToChange>
);

function IconPage({ pocket }: { pocket: BankingPocket }) {
  const { pocket_id, name: pocket_name, pocket_emoji, pocket_icon_config: before } = pocket;
  const { goBack } = useSavePocketNavigation();
  const { change, isBusy } = usePocketChange();
  const [rename] = useBankingCommandRenamePocketMutation();
  const [pocketIcon, setPocketIcon] = useState(findDataIndexOrDefault(IconData, before?.icon));
  const [pocketColor, setPocketColor] = useState(findDataIndexOrDefault(ColorData, before?.color));
  const icon = IconData[pocketIcon]?.id ?? '';
  const color = ColorData[pocketColor]?.id ?? '';

  async function submit() {
    const isChanged = await change(
      () => rename({ pocket_id, pocket_name, pocket_emoji, pocket_icon_config: { icon, color } }),
      templateTs1('savePocketIconUpdated'),
    );
    if (isChanged) goBack();
  }

  return (
    <QuestionPage
      title={templateTs1('changeSavePocketIconHeader')}
      footer={
        <Button
          color="productSavings"
          disabled={before?.icon === icon && before.color === color && !isBusy}
          loading={isBusy}
          onPress={submit}
          analytics={['ChangeSavePocketIcon']}
          testID="change-icon-save"
        >
          {templateTs1('savePocketSaveButton')}
        </Button>
      }
      testID="change-icon-screen"
    >
      <GoalPreview pocketName={pocket_name} pocketIcon={pocketIcon} pocketColor={pocketColor} />
      <GoalIconPicker
        iconData={IconData}
        colorData={ColorData}
        selectedIcon={pocketIcon}
        selectedColor={pocketColor}
        onSelectIcon={setPocketIcon}
        onSelectColor={setPocketColor}
        testID="change-icon-picker"
      />
    </QuestionPage>
  );
}
