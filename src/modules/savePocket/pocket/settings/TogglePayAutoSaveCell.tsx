import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useSavedSwitch } from '@/core/hooks/useSavedSwitch';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useBankingCommandDisablePayAutosavePocketMutation,
  useBankingCommandEnablePayAutosavePocketMutation,
} from '@/domain/banking/commands/pocketCommands';
import { selectPayAutosavePocket } from '@/domain/banking/pockets/pocketSelectors';
import '../strings';

/** Pauses what is put aside from each paycheck. There is nothing to pause without a pocket for it. */
export function TogglePayAutoSaveCell() {
  const userId = useAppSelector(selectUserId);
  const pocket = useAppSelector(selectPayAutosavePocket(userId));
  const { show } = useToast();
  const [enable] = useBankingCommandEnablePayAutosavePocketMutation();
  const [disable] = useBankingCommandDisablePayAutosavePocketMutation();
  const isRecordedOn = pocket?.pay_autosave_settings?.enabled ?? false;
  const { isOn, change } = useSavedSwitch(isRecordedOn, async (wanted) => {
    await (wanted ? enable : disable)({ pocket_id: pocket?.pocket_id ?? '' }).unwrap();
    show({
      header: templateTs1(
        wanted ? 'savePocketSettingsPayAutosaveEnabled' : 'savePocketSettingsPayAutosaveDisabled',
      ),
      product: 'Cash',
    });
  });
  if (!pocket) return null;
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('savePocketSettingsPayAutosave')}
      leftColumnSecondaryLabel={templateTs1('savePocketSettingsPayAutosaveText')}
      value={isOn}
      onValueChange={change}
      borderBottom={isRecordedOn}
      product="Savings"
      analytics={['PausePayAutoSaveToggle', { Status: isOn ? 'Disabled' : 'Enabled' }]}
      testID="toggle-pay-autosave-cell"
    />
  );
}
