/*
 * Lays out the keypad for adding money and takes its state and actions from useAddMoneyScreen. The
 * keypad page settles the amount and the receiving pocket; its continue button opens the action
 * sheet, where the source is chosen and the transfer confirmed. The sheet and the question about a
 * partial debit are children of the keypad screen, so both work over the same form.
 */
import type { RouteProp } from '@react-navigation/native';
import { KeypadScreen } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PartialDebitAuthModal } from '../progress/PartialDebitAuthModal';
import type { MoveMoneyRoutes } from '../routes';
import { TransferActionSheet } from '../sheets/TransferActionSheet';
import { useAddMoneyScreen } from './useAddMoneyScreen';
import './strings';

interface AddMoneyScreenProps {
  route: RouteProp<MoveMoneyRoutes, 'AddMoney'>;
}

/** Brings money in from a card or another bank: first how much, then from where. */
export function AddMoneyScreen({ route: { params = {} } }: AddMoneyScreenProps) {
  // The form goes to the keypad whole, as its amount, so it has to keep the fields that
  // useKeypadAmount gives it.
  const { form, product, ...screen } = useAddMoneyScreen(params);
  return (
    <KeypadScreen
      amount={form}
      amountLabel={templateTs1('addMoneyAmountLabel')}
      refusal={screen.refusal}
      hint={screen.hint}
      pocket={
        <SourceSelector
          direction="to"
          account={form.toAccount}
          isLoading={screen.isLoading}
          onPress={screen.choosePocket}
          testID="add-money-pocket"
        />
      }
      canContinue={screen.canContinue}
      onContinue={screen.chooseSource}
      continueAnalyticsName="AddMoneyContinueButton"
      hasFailed={screen.hasFailed}
      product={product}
      testID="add-money"
    >
      <TransferActionSheet {...screen.sheet} />
      <PartialDebitAuthModal {...screen.partialDebit} product={product} testID="partial-debit" />
    </KeypadScreen>
  );
}
