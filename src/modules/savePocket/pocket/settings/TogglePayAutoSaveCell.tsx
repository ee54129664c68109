import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { useSavedSwitch } from '@/core/hooks/useSavedSwitch';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectPayAutosavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { usePayAutosave } from '@/domain/banking/pockets/usePayAutosave';
import '../strings';

/** Pauses what is put aside from each paycheck. There is nothing to pause without a pocket for it. */
export function TogglePayAutoSaveCell() {
  const userId = useAppSelector(selectUserId);
  const pocket = useAppSelector(selectPayAutosavePocket(userId));
  const { turn } = usePayAutosave();
  const isRecordedOn = pocket?.pay_autosave_settings?.enabled ?? false;
  const { isOn, change } = useSavedSwitch(isRecordedOn, async (wanted) => {
    const header = templateTs1(
      wanted ? 'savePocketSettingsPayAutosaveEnabled' : 'savePocketSettingsPayAutosaveDisabled',
    );
    const isTurned = pocket && (await turn(pocket.pocket_id, wanted, { header, product: 'Cash' }));
    if (!isTurned) throw new Error('Autosave stayed as it was');
  });
  if (!pocket) return null;
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('savePocketSettingsPayAutosave')}
      leftColumnSecondaryLabel={templateTs1('savePocketSettingsPayAutosaveText')}
      multilineSecondaryLabel
      value={isOn}
      onValueChange={change}
      borderBottom={isRecordedOn}
      product="Savings"
      analytics={['PausePayAutoSaveToggle', { Status: isOn ? 'Disabled' : 'Enabled' }]}
      testID="toggle-pay-autosave-cell"
    />
  );
}
