/*
 * Draws the check deposit from the state that useCheckDepositScreen supplies. The customer goes
 * from the keypad to the photo sheet and from there to the confirmation dialog, and only the
 * dialog's confirm button sends the check. A check whose fate is unknown takes the place of all
 * this until it is settled or put off. The component keeps no state of its own, so changes to the
 * flow belong in the hook.
 */
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { KeypadScreen } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { PocketSheet } from '@/components/pockets/PocketSheet';
import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import { CheckInDoubtPage } from './CheckInDoubtPage';
import { CheckPhotoSheet } from './CheckPhotoSheet';
import { useCheckDepositScreen } from './useCheckDepositScreen';
import '@/domain/transfers/execution/strings';
import '../strings';

interface CheckDepositProps {
  route: { name: 'CheckDepositV2' | 'CheckDeposit' };
}

/**
 * Deposits a check: first how much and where to, then its photos. The earlier form of it has no choice
 * of accounts, and opens the verdict at once.
 */
export function CheckDepositV2({ route }: CheckDepositProps) {
  // The route's name picks the form. Under CheckDeposit the account is shown but gets no press
  // handler, so its sheet cannot be opened from there; the flag also goes to the hook, which hands
  // it on to the deposit.
  const isNew = route.name === 'CheckDepositV2';
  const {
    form,
    isBusy,
    photoSheet,
    pocketSheet,
    confirmation,
    checkInDoubt,
    depositAnother,
    openLimits,
    findOut,
    canContinue,
    hasFailed,
    restart,
  } = useCheckDepositScreen({ isNew });
  // The form holds the amount, the account and the photos together, so they outlast the closing of
  // any sheet.
  const { keypad, toAccount } = form;
  // Sighted customers see the hint or a loading button, and this says the same aloud while the
  // bank is being waited for. It must stay above the early return below, because React needs the
  // same hooks in the same order on every render, with or without a check in doubt.
  useAccessibilityAnnouncement({
    stringToAnnounce: checkInDoubt
      ? templateTs1('paymentCheckingText', { name: templateTs1('checkName') })
      : templateTs1('remoteCheckDepositSendingText'),
    shouldAnnounce: isBusy,
  });
  // Replacing the whole screen keeps the keypad out of reach, so the same check is not easily sent
  // twice. The second button of the page appears only when depositAnother is defined, and the
  // amount shown is that of the check in doubt, not the one on the keypad.
  if (checkInDoubt) {
    return (
      <CheckInDoubtPage
        amount={checkInDoubt.amount}
        isBusy={isBusy}
        onFinish={() => findOut(checkInDoubt)}
        onAnother={depositAnother}
      />
    );
  }
  // While a deposit is on its way, the hint says so in place of the limits, any refusal is held
  // back, and neither the account nor the limits can be pressed. The account sent is thus still
  // the one on show when the answer comes.
  return (
    <KeypadScreen
      amount={keypad}
      amountLabel={templateTs1('remoteCheckDepositAmountLabel')}
      refusal={isBusy ? undefined : form.refusal}
      hint={isBusy ? templateTs1('remoteCheckDepositSendingText') : form.limitText}
      pocket={
        <>
          <SourceSelector
            direction="to"
            account={toAccount}
            onPress={isBusy || !isNew ? undefined : pocketSheet.openSheet}
            testID="check-deposit-pocket"
          />
          {openLimits ? (
            <Box marginTop="xs">
              <Link
                label={templateTs1('remoteCheckDepositLimitsLink')}
                variant="title-s-medium"
                product="Cash"
                disabled={isBusy}
                onPress={openLimits}
                analytics={['CheckDepositLimits']}
                testID="check-deposit-limits"
              />
            </Box>
          ) : null}
        </>
      }
      canContinue={canContinue}
      isBusy={isBusy}
      onContinue={photoSheet.open}
      continueAnalyticsName="CheckDepositTakePhotos"
      hasFailed={hasFailed}
      onRetry={restart}
      failedTitle={templateTs1('remoteCheckDepositLoadFailed')}
      product="Cash"
      testID="check-deposit"
    >
      <PocketSheet
        actionSheetRef={pocketSheet.actionSheetRef}
        closeSheet={pocketSheet.closeSheet}
        title={templateTs1('remoteCheckDepositOriginAccountText')}
        pockets={form.accounts}
        chosen={toAccount}
        onChoose={form.setToAccount}
        analytics={['CheckDepositSourceSelectorSheet']}
        rowAnalyticsName="CheckDepositSourceSelector"
        testID="check-deposit-pocket-sheet"
      />
      <CheckPhotoSheet
        actionSheetRef={photoSheet.actionSheetRef}
        photos={form.photos}
        isRetaking={photoSheet.isRetaking}
        onTakePhoto={form.takePhoto}
        onTestPhotos={form.setPhotos}
        onTipsPress={photoSheet.openTips}
        canContinue={photoSheet.canContinue}
        onContinue={confirmation.open}
      />
      <ConfirmDialog
        visible={confirmation.isOpen}
        product="Cash"
        title={templateTs1('remoteCheckDepositConfirmHeader', {
          amount: toCurrencyFormat(keypad.amount),
        })}
        body={templateTs1('remoteCheckDepositConfirmSubheader', {
          name: toAccount && getAccountDisplayName(toAccount),
        })}
        confirmButtonText={templateTs1('remoteCheckDepositConfirmButton')}
        onConfirmPress={confirmation.confirm}
        confirmButtonAnalytics={['CheckDepositDialogConfirmButton']}
        cancelButtonText={templateTs1('cancel')}
        onCancelPress={confirmation.close}
        cancelButtonAnalytics={['CheckDepositDialogCancelButton']}
        testID="check-deposit-confirmation"
      />
    </KeypadScreen>
  );
}
