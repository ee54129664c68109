/*
 * Shows a single recurring transfer, found by the id in the route, and lets the customer cancel it
 * after a confirmation. The hook supplies the looked-up transfer, the query behind it and the
 * state of the question. Without a transfer the screen falls back to Loaded, which covers waiting,
 * failure and a transfer that is no longer there. With one, the footer button asks, and the dialog
 * answers with either cancel or keep.
 */
import type { RouteProp } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toCurrencyFormat } from '@/core/format/currency';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MoveMoneyRoutes } from '../routes';
import { RecurringTransferFacts } from './RecurringTransferFacts';
import { RecurringTransfersSkeleton } from './RecurringTransfersSkeleton';
import { useRecurringTransferDetailsScreen } from './useRecurringTransferDetailsScreen';
import { nameWithDigits, type ShownRecurringTransfer } from './useRecurringTransfers';
import './strings';

interface RecurringTransferDetailsScreenProps {
  route: RouteProp<MoveMoneyRoutes, 'RecurringTransferDetails'>;
}

const TEST_ID = 'recurring-transfer-details-screen';

/** One recurring transfer, and the way to end it. */
export function RecurringTransferDetailsScreen({ route }: RecurringTransferDetailsScreenProps) {
  // The route carries just an id, so the amount, accounts and dates shown here come from the
  // hook's lookup and not from the screen that opened this one.
  const { transfer, ...screen } = useRecurringTransferDetailsScreen(route.params.transferId);
  // No transfer has three possible causes: the query is still running, it failed, or it succeeded
  // without this id. Loaded gets the query to tell them apart, and its child ignores the loaded
  // rows because reaching it here already means the transfer is gone. The cancel button is left
  // out of this branch, as there is nothing to cancel.
  if (!transfer) {
    return (
      <ScrollLayout testID={TEST_ID}>
        <Loaded
          query={screen.transfers}
          skeleton={<RecurringTransfersSkeleton />}
          failedTitle={templateTs1('recurringTransfersLoadFailedTitle')}
          failedTestID="recurring-transfer-load-failed"
        >
          {() => (
            <ListMessage
              title={templateTs1('recurringTransferGoneTitle')}
              text={templateTs1('recurringTransferGoneText')}
            />
          )}
        </Loaded>
      </ScrollLayout>
    );
  }
  // Pressing the footer button cancels nothing yet; it calls ask, and the dialog follows isAsking.
  // The dialog stays in the tree with its visibility switched.
  return (
    <ScrollLayout
      footer={
        <Button
          variant="secondary"
          color="productCash"
          onPress={screen.ask}
          analytics={['CancelRecurringTransferButton']}
          testID="recurring-transfer-cancel"
        >
          {templateTs1('recurringTransferCancelButton')}
        </Button>
      }
      testID={TEST_ID}
    >
      <RecurringTransferFacts transfer={transfer} />
      <CancelRecurringTransferDialog
        transfer={transfer}
        visible={screen.isAsking}
        onCancelTransfer={screen.cancel}
        onKeep={screen.keep}
      />
    </ScrollLayout>
  );
}

interface CancelRecurringTransferDialogProps {
  transfer: ShownRecurringTransfer;
  visible: boolean;
  onCancelTransfer: () => void;
  /**
   * Serves both the close button and the keep button, so dismissing the dialog never cancels the
   * transfer. Separate analytics names still tell the two presses apart.
   */
  onKeep: () => void;
}

function CancelRecurringTransferDialog(props: CancelRecurringTransferDialogProps) {
  // The body repeats the amount and both account names with digits, so the customer can check
  // which transfer is about to end.
  const { amount, from, to } = props.transfer;
  return (
    <ConfirmDialog
      visible={props.visible}
      icon="GenericWarningCircle"
      product="Cash"
      title={templateTs1('recurringTransferCancelDialogTitle')}
      body={templateTs1('recurringTransferCancelDialogBody', {
        amount: toCurrencyFormat(amount),
        from: nameWithDigits(from),
        to: nameWithDigits(to),
      })}
      onCloseButton={props.onKeep}
      closeButtonAnalytics={['CancelRecurringTransferDialogClose']}
      buttons={
        <>
          <Button
            color="productCash"
            onPress={props.onCancelTransfer}
            analytics={['CancelRecurringTransferConfirmButton']}
            testID="recurring-cancel-confirm"
          >
            {templateTs1('recurringTransferCancelDialogConfirm')}
          </Button>
          <Button
            variant="tertiary"
            color="productCash"
            onPress={props.onKeep}
            analytics={['CancelRecurringTransferKeepButton']}
            testID="recurring-cancel-keep"
          >
            {templateTs1('recurringTransferCancelDialogKeep')}
          </Button>
        </>
      }
      testID="recurring-cancel-dialog"
    />
  );
}
