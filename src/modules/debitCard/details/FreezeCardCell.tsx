import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { useSavedSwitch } from '@/core/hooks/useSavedSwitch';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingCardsApi } from '@/domain/banking/bankingCardsApi';
import {
  useBankingCommandFreezeCardMutation,
  useBankingCommandUnfreezeCardMutation,
} from '@/domain/banking/commands/cardCommands';
import { type BankingDebitCard, CardState } from '@/domain/banking/debitCards';

/** Stops a card that the customer can't find, until they have it again. */
export function FreezeCardCell({ card }: { card: BankingDebitCard }) {
  const save = useSaveFrozen(card.card_id);
  const { isOn, change } = useSavedSwitch(card.state === CardState.Blocked, save);
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('cardFreezeLabel')}
      leftColumnSecondaryLabel={templateTs1('cardFreezeText')}
      multilineSecondaryLabel
      LeftmostColumn={<VANTUIcon name="CardFreeze" size="sxl" testID="freeze-card-icon" />}
      value={isOn}
      onValueChange={change}
      analytics={['FreezeCard', { Status: isOn ? 'Frozen' : 'Active' }]}
      testID="freeze-card-cell"
    />
  );
}

function useSaveFrozen(card_id: string) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const [freeze] = useBankingCommandFreezeCardMutation();
  const [unfreeze] = useBankingCommandUnfreezeCardMutation();
  return async (isFrozen: boolean) => {
    await (isFrozen ? freeze : unfreeze)({ card_id }).unwrap();
    dispatch(
      bankingCardsApi.util.updateQueryData('getBankingCards', { userId }, (cards) => {
        const card = cards.find((one) => one.card_id === card_id);
        if (card) card.state = isFrozen ? CardState.Blocked : CardState.Active;
      }),
    );
  };
}
