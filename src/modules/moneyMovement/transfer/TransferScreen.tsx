import { type RouteProp, useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConfirmButton } from '../ConfirmButton';
import { CardPushStepUpModal } from '../progress/CardPushStepUpModal';
import type { MoveMoneyRoutes } from '../routes';
import { AccountCells } from './AccountCells';
import { RecurringTransferSelection } from './RecurringTransferSelection';
import { useTransferScreen } from './useTransferScreen';
import '../strings';
import './strings';
import '@/components/keypad/strings';

interface TransferScreenProps {
  route: RouteProp<MoveMoneyRoutes, 'Transfer'>;
}

/** Moves money between the customer's accounts, all on one page. */
export function TransferScreen({ route: { params = {} } }: TransferScreenProps) {
  const { navigate } = useNavigation();
  const { form, isLoading, ...transfer } = useTransferScreen(params);
  const offersLinkedAccounts = params.enableExternalLinkedAccountRow ?? true;
  if (transfer.hasFailed) {
    return (
      <ScrollLayout testID="transfer-screen">
        <LoadFailedCard
          title={templateTs1('transferLoadFailedTitle')}
          onRetry={transfer.retry}
          testID="transfer-load-failed"
        />
      </ScrollLayout>
    );
  }
  return (
    <ScrollLayout
      keyboardShouldPersistTaps="handled"
      footer={
        <ConfirmButton
          showTermsAndConditions={transfer.needsAgreement}
          disabled={!transfer.canConfirm}
          onPress={transfer.confirm}
        />
      }
      testID="transfer-screen"
    >
      <AccountCells
        form={form}
        params={params}
        offersLinkedAccounts={offersLinkedAccounts}
        isLoading={isLoading}
      />
      <Card marginTop="m" marginBottom="none" paddingVertical="s">
        <CurrencyAmountInput
          label={templateTs1('transferAmountLabel')}
          value={form.amount}
          onChangeText={form.setAmount}
          errorText={transfer.refusal}
          tooltipText={transfer.callout}
          product="Cash"
          testID="transfer-amount"
        />
      </Card>
      {form.canRepeat ? (
        <Card marginTop="m" marginBottom="none">
          <RecurringTransferSelection
            value={form.recurringTransfer}
            onChange={form.setRecurrence}
            allowsDirectDeposit={!form.sides.from?.isLinkedAccount}
            testID="transfer-recurrence"
          />
        </Card>
      ) : null}
      {offersLinkedAccounts ? (
        <NewLinkedAccountCell
          onPress={() => navigate('Plaid', { action: 'LINK' })}
          disabled={isLoading}
          testID="transfer-link-bank"
        />
      ) : null}
      {transfer.stepUp.push ? (
        <CardPushStepUpModal push={transfer.stepUp.push} onEnd={transfer.stepUp.onEnd} />
      ) : null}
    </ScrollLayout>
  );
}

interface NewLinkedAccountCellProps {
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/** The way to link an account at another bank. */
export const NewLinkedAccountCell = ({ onPress, disabled, testID }: NewLinkedAccountCellProps) => (
  <Card marginTop="xl" marginBottom="none">
    <SmallCell
      LeftmostColumn={<VANTUIcon name="GenericPlusCircle" size="sxl" product="Cash" />}
      leftColumnPrimaryLabel={templateTs1('transferAddNewBankAccount')}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
    />
  </Card>
);
