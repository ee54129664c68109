import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { typeValue } from 'vantu-ui/molecules/currency/typedAmount';
import { KeypadScreen } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { PocketSheet } from '@/components/pockets/PocketSheet';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashAdvanceRoutes } from '../routes';
import { usePayment } from './usePayment';
import '../strings';

interface Props {
  route: RouteProp<CashAdvanceRoutes, 'CashAdvancePaymentScreen'>;
}

const TEST_ID = 'cash-advance-payment';

/** Pays back what is owed, or a part of it. */
export function CashAdvancePaymentScreen({ route }: Props) {
  const payment = usePayment(route.params);
  const { keypad, proposal, sourceSheet } = payment;
  return (
    <KeypadScreen
      amount={keypad}
      amountLabel={templateTs1('cashAdvancePaymentAmountLabel')}
      refusal={payment.refusal}
      payer={payment.pocket}
      hint={payment.hint}
      pocket={
        <Box alignItems="center" gap="xs">
          <SourceSelector
            direction="from"
            account={payment.pocket}
            onPress={sourceSheet.openSheet}
            testID={`${TEST_ID}-pocket`}
          />
          {proposal > 0 ? (
            <Button
              variant="tertiary"
              size="small"
              color="productCash"
              disabled={payment.isMoving}
              onPress={() => keypad.setDisplayedAmount(typeValue(proposal))}
              analytics={['CashAdvancePaymentProposal']}
              testID={`${TEST_ID}-proposal`}
            >
              {templateTs1('cashAdvancePaymentProposalButton', {
                amount: toCurrencyFormat(proposal),
              })}
            </Button>
          ) : null}
        </Box>
      }
      canContinue={payment.canPay}
      continueText={
        keypad.amount > 0
          ? templateTs1('cashAdvancePaymentButton', { amount: toCurrencyFormat(keypad.amount) })
          : templateTs1('cashAdvancePaymentTitle')
      }
      isBusy={payment.isMoving}
      onContinue={payment.pay}
      continueAnalyticsName="CashAdvancePaymentConfirm"
      hasFailed={payment.hasFailed}
      product="Cash"
      testID={TEST_ID}
    >
      <PocketSheet
        actionSheetRef={sourceSheet.actionSheetRef}
        closeSheet={sourceSheet.closeSheet}
        title={templateTs1('cashAdvancePaymentSourceTitle')}
        pockets={payment.pockets}
        chosen={payment.pocket}
        onChoose={payment.choosePocket}
        analytics={['CashAdvancePaymentSourceSheet']}
        rowAnalyticsName="CashAdvancePaymentSource"
        testID={`${TEST_ID}-source`}
      />
    </KeypadScreen>
  );
}
