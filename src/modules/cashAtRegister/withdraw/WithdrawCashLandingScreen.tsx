/*
 * Lets the customer type an amount and pick a pocket, then passes both on towards the barcode. The
 * keypad owns the amount, and useWithdrawCash judges it on each render and returns the refusal,
 * the fee, the pocket and the step onward. Two sheets lie over the keypad, one to change the
 * pocket and one with other ways to get cash.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { KeypadScreen, useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SourceSelectorSheet } from '../SourceSelectorSheet';
import { getFeeText } from './getFeeText';
import { OtherWaysToWithdrawCash } from './OtherWaysToWithdrawCash';
import { useWithdrawCash } from './useWithdrawCash';
import '../strings';

/** Where taking out cash at a register begins: with how much, and from which pocket. */
export function WithdrawCashLandingScreen() {
  // This has to come before useWithdrawCash, which takes the typed amount as its input.
  const keypad = useKeypadAmount();
  // The fee may still be undefined here, and getFeeText reads undefined as no fee. The hint
  // therefore calls it only once a fee is there, or the screen would promise a free withdrawal
  // while the fee is loading.
  const withdrawal = useWithdrawCash(keypad.amount);
  // Each sheet needs a handle of its own, so that opening one leaves the other alone.
  const pockets = useSheet();
  const otherWays = useSheet();
  return (
    <KeypadScreen
      amount={keypad}
      amountLabel={templateTs1('cashWithdrawAmountLabel')}
      refusal={withdrawal.refusal}
      payer={withdrawal.pocket}
      hint={withdrawal.fee && getFeeText(withdrawal.fee, 'noFeesWithdrawCash')}
      pocket={
        <Box alignItems="center" gap="s" maxWidth="100%">
          <SourceSelector
            direction="from"
            account={withdrawal.pocket}
            onPress={pockets.openSheet}
            testID="withdraw-cash-pocket"
          />
          <Link
            label={templateTs1('otherWaysToWithdrawCash')}
            variant="title-s-medium"
            product="Cash"
            onPress={otherWays.openSheet}
            analytics={['OtherWaysToWithdrawCash']}
            testID="withdraw-cash-other-ways"
          />
        </Box>
      }
      canContinue={withdrawal.canContinue}
      onContinue={withdrawal.goOn}
      continueAnalyticsName="WithdrawCashContinueButton"
      hasFailed={withdrawal.hasFailed}
      failedTitle={templateTs1('cashWithdrawLoadFailedTitle')}
      product="Cash"
      testID="withdraw-cash"
    >
      <SourceSelectorSheet
        direction="from"
        selectedAccount={withdrawal.pocket}
        setSelectedAccount={withdrawal.setPocket}
        actionSheetRef={pockets.actionSheetRef}
        closeBottomSheet={pockets.closeSheet}
      />
      <OtherWaysToWithdrawCash
        actionSheetRef={otherWays.actionSheetRef}
        closeSheet={otherWays.closeSheet}
      />
    </KeypadScreen>
  );
}
