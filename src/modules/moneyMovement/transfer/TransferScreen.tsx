import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConfirmButton } from '../ConfirmButton';
import { CardPushStepUpModal } from '../progress/CardPushStepUpModal';
import type { MoveMoneyRoutes, TransferParams } from '../routes';
import { AccountCells } from './AccountCells';
import { RecurringTransferSelection } from './RecurringTransferSelection';
import type { MakeTransferOptions } from './useMakeTransfer';
import { useTransferScreen } from './useTransferScreen';
import '../strings';
import './strings';
import '@/components/keypad/strings';

interface TransferScreenProps {
  route: RouteProp<MoveMoneyRoutes, 'Transfer'>;
}

/** Moves money between the customer's accounts, all on one page. */
export const TransferScreen = ({ route: { params = {} } }: TransferScreenProps) => (
  <TransferPage params={params} />
);

interface TransferPageProps {
  params: TransferParams;
  options?: MakeTransferOptions;
  confirmAnalyticsName?: string;
  /** Below the schedule, for the amount and the schedule as they are. */
  renderForecast?: (
    form: Pick<TransferForm, 'amount' | 'recurringTransfer' | 'sides'>,
  ) => ReactNode;
  /** Below the button, for who doesn't want to move money now. */
  renderOtherWay?: (isBusy: boolean) => ReactNode;
}

type TransferForm = ReturnType<typeof useTransferScreen>['form'];

export function TransferPage({
  params,
  options,
  confirmAnalyticsName,
  renderOtherWay,
  renderForecast,
}: TransferPageProps) {
  const { navigate } = useNavigation();
  const { form, isLoading, ...transfer } = useTransferScreen(params, options);
  const offersLinkedAccounts = params.enableExternalLinkedAccountRow ?? true;
  if (transfer.hasFailed) {
    return (
      <ScrollLayout testID="transfer-screen">
        <LoadFailedCard
          title={templateTs1('transferLoadFailedTitle')}
          testID="transfer-load-failed"
        />
      </ScrollLayout>
    );
  }
  return (
    <ScrollLayout
      keyboardShouldPersistTaps="handled"
      footer={
        <>
          <ConfirmButton
            showTermsAndConditions={transfer.needsAgreement}
            product={options?.product}
            analyticsName={confirmAnalyticsName}
            disabled={!transfer.canConfirm}
            onPress={transfer.confirm}
          />
          {renderOtherWay?.(transfer.isBusy)}
        </>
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
          product={options?.product ?? 'Cash'}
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
          {renderForecast?.(form)}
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
