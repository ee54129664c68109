/*
 * Forms the footer that ends a page of accounts. SheetConfirm decides between two buttons: a
 * repeating transfer goes on to the details page, while a single one gets SheetConfirmButton,
 * which makes the transfer from here. SheetRecurrence is the switch that moves between the two,
 * because it changes the recurringTransferState that SheetConfirm reads. Amount, accounts and
 * request state are shared through the sheet context, so the page itself passes in little more
 * than whether one of its accounts is chosen.
 */
import { useAccessibilityAnnouncement } from 'vantu-ui/accessibility/AnnouncementContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isRepeated, startRecurrence } from '@/domain/transfers/recurringTransfers';
import { describeCardFee, useDebitOCTFee } from '@/domain/transfers/rules/legRules';
import { runRecurringTransferRules } from '@/domain/transfers/rules/transferRules';
import { useTransferPermissions } from '@/domain/transfers/rules/useTransferPermissions';
import { ConfirmButton } from '../ConfirmButton';
import { MobilePaymentButton } from '../mobilePay/MobilePaymentButton';
import { useTransferSheet } from './TransferSheetContext';
import '@/domain/transfers/execution/strings';
import '../mobilePay/strings';
import './strings';

interface SheetConfirmProps {
  /** One of the page's accounts is chosen. */
  isReady: boolean;
  /** Whichever pocket is chosen, the transfer can repeat, and a single one needs no agreement. */
  isBetweenPockets?: boolean;
}

/** Ends a page of accounts. What repeats is summed up before it is confirmed. */
export function SheetConfirm({ isReady, isBetweenPockets = false }: SheetConfirmProps) {
  const { isMoneyOut, transferAmount, isRecurrent, ...sheet } = useTransferSheet();
  const fee = useDebitOCTFee(transferAmount);
  // This carries the fee itself, not a plain true, and stays falsy unless an account is ready,
  // money goes out and the destination is a debit card. A fee of zero also ends the chain, so no
  // note is shown for it.
  const hasFee = isReady && isMoneyOut && sheet.toAccount?.isDebitCard && fee;
  // The switch shows once an account is ready; between pockets it shows before that, as the choice
  // of pocket doesn't decide whether the transfer can repeat. Terms are dropped for a single
  // transfer between pockets.
  return (
    <Box>
      {isReady || isBetweenPockets ? <SheetRecurrence /> : null}
      {isRepeated(sheet.recurringTransferState) ? (
        <Button
          color={getProductButtonColor(sheet.product)}
          disabled={!isReady}
          onPress={() =>
            sheet.openPage({ name: 'RecurringTransferDetailsSheet', params: { isRecurrent } })
          }
          analytics={['RecurringTransferContinueButton']}
          testID="transfer-sheet-continue"
        >
          {templateTs1('continue')}
        </Button>
      ) : (
        <SheetConfirmButton
          label={templateTs1(
            isMoneyOut ? 'transferSheetMoveAmountButton' : 'transferSheetAddAmountButton',
            { amount: toCurrencyFormat(transferAmount) },
          )}
          note={hasFee ? describeCardFee(transferAmount, fee) : undefined}
          isReady={isReady}
          showsTerms={!isBetweenPockets}
        />
      )}
    </Box>
  );
}

interface SheetConfirmButtonProps {
  label: string;
  /** What there is to know before the press, such as a fee. */
  note?: string;
  isReady: boolean;
  showsTerms?: boolean;
}

/** Makes the transfer, and says so while a lost reply is looked up. */
export function SheetConfirmButton(props: SheetConfirmButtonProps) {
  const { label, note, isReady, showsTerms = true } = props;
  const sheet = useTransferSheet();
  // The flag for checking counts only during a request, so one left set afterwards shows nothing.
  const isChecking = sheet.isTransferRequestLoading && sheet.isCheckingTransfer;
  // The wallet button gives way as soon as a request runs, so that ConfirmButton is drawn with its
  // loading state instead.
  const isByWallet = isReady && sheet.isMobilePaySelected && !sheet.isTransferRequestLoading;
  // Coming back from the wallet without paying matters more than the note, so it replaces a fee
  // there. With another way to pay, the note stays.
  const hint = isByWallet && sheet.wasMobilePayLeft ? templateTs1('mobilePayNotPaid') : note;
  const status = isChecking ? templateTs1('transferSheetCheckingTransfer') : hint;
  // What is heard can differ from what is seen. While sending, the screen keeps the note but the
  // announcement says that the payment is being sent; while checking, both say so; when idle, the
  // announcement follows the visible line, and with none it is empty and held back.
  const heard =
    sheet.isTransferRequestLoading && !isChecking
      ? templateTs1('paymentSendingText', { name: templateTs1('transferName') })
      : (status ?? '');
  useAccessibilityAnnouncement({
    stringToAnnounce: heard,
    shouldAnnounce: heard !== '',
    announcementType: 'polite',
  });

  return (
    <Box gap="s">
      {status ? (
        <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
          {status}
        </Text>
      ) : null}
      <ConfirmButton
        showTermsAndConditions={showsTerms}
        label={label}
        product={sheet.product}
        disabled={!isReady}
        loading={sheet.isTransferRequestLoading}
        onPress={sheet.onTransferPress}
        button={
          isByWallet ? (
            <MobilePaymentButton
              handlePayPress={() => sheet.onTransferWithMobilePayPress?.()}
              testID="confirm-transfer-by-wallet"
            />
          ) : undefined
        }
      />
    </Box>
  );
}

/** Makes a single transfer one that repeats, where its accounts allow that. */
function SheetRecurrence() {
  const { fromAccount: from, toAccount: to, ...sheet } = useTransferSheet();
  const { userCanRepeatTransfers } = useTransferPermissions();
  // Without a source the rules aren't run and no switch is offered. The destination may still be
  // undefined here and is passed on as it is.
  const canRepeat = from && runRecurringTransferRules({ from, to }).allow;
  // A transfer that is recurrent from the start needs no switch. The return stands below the hooks
  // because React needs them called in the same order on every render.
  if (sheet.isRecurrent || !canRepeat || !userCanRepeatTransfers) return null;
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('transferSheetRepeatLabel')}
      value={sheet.recurringTransferState.enabled}
      onValueChange={(isOn) => sheet.setRecurringTransferState(() => startRecurrence(isOn))}
      disabled={sheet.isTransferRequestLoading}
      product={sheet.product}
      analytics={['TransferRecurrenceSwitch']}
      testID="transfer-sheet-recurrence"
    />
  );
}
