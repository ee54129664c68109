import { KeypadScreen } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FennixDepositConfirmationActionSheet } from './FennixDepositConfirmationActionSheet';
import { FennixDepositLearnMoreActionSheet } from './FennixDepositLearnMoreActionSheet';
import { useFennixDeposit } from './useFennixDeposit';
import './strings';

/** How much of the pay earned so far the customer wants today. */
export function FennixDepositAmountScreen() {
  const deposit = useFennixDeposit();
  return (
    <KeypadScreen
      amount={deposit.keypad}
      amountLabel={templateTs1('fennixDepositAmountLabel')}
      refusal={deposit.refusal}
      hint={deposit.hint}
      pocket={
        <SourceSelector direction="to" account={deposit.account} testID="fennix-deposit-account" />
      }
      canContinue={deposit.canContinue}
      isBusy={deposit.isBusy}
      onContinue={deposit.review}
      continueAnalyticsName="FennixDepositContinueButton"
      hasFailed={deposit.hasFailed}
      failedTitle={templateTs1('fennixDepositLoadFailedTitle')}
      product="Wallet"
      testID="fennix-deposit"
    >
      <FennixDepositLearnMoreActionSheet
        actionSheetRef={deposit.about.actionSheetRef}
        eligibility={deposit.eligibility}
      />
      <FennixDepositConfirmationActionSheet {...deposit.confirmation} />
    </KeypadScreen>
  );
}
