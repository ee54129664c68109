import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MoveMoneyRoutes } from '../navigation/routes';
import { AccountCells } from './AccountCells';
import { ConfirmButton } from './ConfirmButton';
import { RecurringTransferSelection } from './RecurringTransferSelection';
import { useTransferScreen } from './useTransferScreen';
import './strings';

interface TransferScreenProps {
  route: RouteProp<MoveMoneyRoutes, 'Transfer'>;
}

/** Moves money between the customer's accounts, all on one page. */
export function TransferScreen({ route }: TransferScreenProps) {
  const { form, isLoading, hasFailed, retry, ...transfer } = useTransferScreen(route.params ?? {});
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
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('transferLoadFailedTitle')}
          onRetry={retry}
          testID="transfer-load-failed"
        />
      ) : (
        <>
          <AccountCells form={form} params={route.params ?? {}} isLoading={isLoading} />
          <Card marginTop="m" marginBottom="none" paddingVertical="xs">
            <CurrencyAmountInput
              label={templateTs1('transferAmountLabel')}
              value={form.amount}
              onChangeText={form.setAmount}
              errorText={transfer.refusal}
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
          <Box paddingVertical="m" aria-live="polite">
            <Text variant="title-xs-regular" color="contentSecondary" textAlign="center">
              {transfer.callout}
            </Text>
          </Box>
        </>
      )}
    </ScrollLayout>
  );
}
