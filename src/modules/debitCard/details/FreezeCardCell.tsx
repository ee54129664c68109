import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { useSavedSwitch } from '@/core/hooks/useSavedSwitch';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useBankingCommandFreezeCardMutation,
  useBankingCommandUnfreezeCardMutation,
} from '@/domain/banking/commands/cardCommands';
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';
import '../strings';

/** Stops a card that the customer can't find, until they have it again. */
export function FreezeCardCell({ card }: { card: BankingDebitCard }) {
  const { card_id, state } = card;
  const [freeze] = useBankingCommandFreezeCardMutation();
  const [unfreeze] = useBankingCommandUnfreezeCardMutation();
  const { isOn, change } = useSavedSwitch(state === CardState.Blocked, (isFrozen) =>
    (isFrozen ? freeze : unfreeze)({ card_id }).unwrap(),
  );
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('cardFreezeLabel')}
      leftColumnSecondaryLabel={templateTs1('cardFreezeText')}
      LeftmostColumn={<VANTUIcon name="CardFreeze" size="sxl" testID="freeze-card-icon" />}
      value={isOn}
      onValueChange={change}
      analytics={['FreezeCard', { Status: isOn ? 'Frozen' : 'Active' }]}
      testID="freeze-card-cell"
    />
  );
}
