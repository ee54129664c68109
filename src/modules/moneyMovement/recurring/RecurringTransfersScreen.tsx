/*
 * Lists the customer's recurring transfers and offers a way to start another. The hook supplies
 * the query, the permission to set one up and the handlers; the components below it just display
 * these. Loaded turns the query into a skeleton, a failure message, the empty page or the list of
 * rows. A row opens the details by id, while a new transfer starts from the footer button and the
 * selector sheet, or from the ideas on the empty page.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { Task } from 'vantu-ui/molecules/Task';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { toCurrencyFormat } from '@/core/format/currency';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import { RecurringTransfersSkeleton } from './RecurringTransfersSkeleton';
import { nameWithDigits, type ShownRecurringTransfer } from './useRecurringTransfers';
import { useRecurringTransfersScreen } from './useRecurringTransfersScreen';
import './strings';

/** The transfers that repeat by themselves, and the way to a new one. */
export function RecurringTransfersScreen() {
  // The whole query is kept, not just its rows, because pulling to refresh needs its refetch and
  // Loaded needs its state.
  const { transfers, canSetUp, ...screen } = useRecurringTransfersScreen();
  // One pair of handlers is spread into both the empty page and the selector sheet, so the same
  // kind of transfer starts the same way from either place.
  const starts = {
    onAddMoneyPress: screen.handleAddMoneyPressed,
    onTransferMoneyPress: screen.handleTransferMoneyPressed,
  };
  // The footer and the selector sheet sit outside Loaded, so a new transfer can be started while
  // the list is still loading or has failed. Without permission the button stays visible but
  // disabled, with a text above it giving the reason. The row border stops before the last row:
  // with three transfers, indexes 0 and 1 have one and index 2 doesn't.
  return (
    <ScrollLayout
      enableRefresh
      onRefresh={transfers.refetch}
      product="Cash"
      footer={
        <Box gap="s">
          {canSetUp ? null : (
            <Text variant="body-s-regular" color="contentSecondary" textAlign="center">
              {templateTs1('recurringTransfersUnavailableText')}
            </Text>
          )}
          <Button
            color="productCash"
            disabled={!canSetUp}
            onPress={screen.chooseType}
            analytics={['NewRecurringTransferButton']}
            testID="recurring-transfers-new"
          >
            {templateTs1('recurringTransfersNewButton')}
          </Button>
        </Box>
      }
      testID="recurring-transfers-screen"
    >
      <Loaded
        query={transfers}
        skeleton={<RecurringTransfersSkeleton />}
        failedTitle={templateTs1('recurringTransfersLoadFailedTitle')}
        failedTestID="recurring-transfers-load-failed"
      >
        {(rows) =>
          rows.length === 0 ? (
            <NoRecurringTransfers canSetUp={canSetUp} {...starts} />
          ) : (
            <Card testID="recurring-transfers-list">
              {rows.map((transfer, index) => (
                <RecurringTransferRow
                  key={transfer.id}
                  transfer={transfer}
                  borderBottom={index < rows.length - 1}
                  onPress={() => screen.openDetails(transfer.id)}
                />
              ))}
            </Card>
          )
        }
      </Loaded>
      <TransferSelectorActionSheet actionSheetRef={screen.actionSheetRef} {...starts} />
    </ScrollLayout>
  );
}

interface RecurringTransferRowProps {
  transfer: ShownRecurringTransfer;
  borderBottom: boolean;
  /**
   * Already bound to one transfer by the list, which is why it takes no id.
   */
  onPress: () => void;
}

/**
 * The transfer is taken out first, and the remaining props go to SmallCell as they are. They are
 * spread last, so a border or press handler set earlier in the JSX would be overridden.
 */
function RecurringTransferRow({ transfer, ...cell }: RecurringTransferRowProps) {
  const { from, to } = transfer;
  // The receiving side decides the icon: its account if it has one, otherwise the bank icon by
  // name. Names carry their digits and may wrap, which helps to tell apart accounts with similar
  // names. The transfer id in the test id keeps rows distinct even when their texts match.
  return (
    <SmallCell
      LeftmostColumn={
        <TransferIcon
          transferAccount={to.account}
          iconName={to.account ? undefined : 'MoneyMovementBank'}
          product="Cash"
        />
      }
      leftColumnPrimaryLabel={templateTs1('recurringTransferRowTo', { name: nameWithDigits(to) })}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={templateTs1('recurringTransferRowFrom', {
        name: nameWithDigits(from),
      })}
      multilineSecondaryLabel
      leftColumnTertiaryLabel={TransferFrequencyTextMap[transfer.frequency]}
      rightColumnPrimaryLabel={toCurrencyFormat(transfer.amount)}
      analytics={['RecurringTransferCell', { transferType: transfer.transfer_type }]}
      testID={`recurring-transfer-${transfer.id}`}
      {...cell}
    />
  );
}

/** The two kinds of recurring transfer that can be set up. */
interface RecurringTransferStarts {
  /**
   * Called by the top-up idea and by the first row of the selector sheet.
   */
  onAddMoneyPress: () => void;
  /**
   * Called by the saving idea and by the second row of the selector sheet.
   */
  onTransferMoneyPress: () => void;
}

/** What recurring transfers are good for; the ideas show while one can be set up. */
export function NoRecurringTransfers(props: RecurringTransferStarts & { canSetUp: boolean }) {
  // The icon and the texts appear in either case; canSetUp governs the two tasks alone. It matches
  // the rule for the footer button, so the empty page offers no start that the button refuses. The
  // tasks wrap their height because their second line may take several lines.
  return (
    <Box paddingTop="xl" testID="recurring-transfers-empty">
      <Box alignItems="center">
        <IconCircle name="CashControlRecurring" product="Cash" />
      </Box>
      <CopyHeader
        title={templateTs1('recurringTransfersEmptyTitle')}
        subtitle={templateTs1('recurringTransfersEmptySubtitle')}
        alignCenter
      />
      {props.canSetUp ? (
        <Box marginTop="m">
          <Task
            header={templateTs1('recurringTransfersSaveTaskHeader')}
            subHeader={templateTs1('recurringTransfersSaveTaskSubheader')}
            height="wrap"
            multilineSecondaryLabel
            product="Cash"
            onPress={props.onTransferMoneyPress}
            analytics={['RecurringTransferTask', { type: 'TransferMoney' }]}
            testID="recurring-task-transfer-money"
          />
          <Task
            header={templateTs1('recurringTransfersTopUpTaskHeader')}
            subHeader={templateTs1('recurringTransfersTopUpTaskSubheader')}
            height="wrap"
            multilineSecondaryLabel
            product="Cash"
            onPress={props.onAddMoneyPress}
            analytics={['RecurringTransferTask', { type: 'AddMoney' }]}
            testID="recurring-task-add-money"
          />
        </Box>
      ) : null}
    </Box>
  );
}

/**
 * Defined once for the module, so a new render doesn't hand the sheet a new array.
 */
const SNAP_POINTS = ['50%'];

/** Whether a new recurring transfer brings money in, or moves it on. */
export function TransferSelectorActionSheet(
  props: RecurringTransferStarts & { actionSheetRef: Ref<SheetHandle> },
) {
  // Opening goes through the ref, which comes from the screen's hook, so this component holds no
  // open state. A press calls the handler directly without closing the sheet here, which leaves
  // that step to the handler. Both rows send the same analytics event and differ in its type.
  return (
    <ActionSheet
      actionSheetRef={props.actionSheetRef}
      analytics={['RecurringTransferSelectorActionSheet']}
      headerText={templateTs1('recurringTransferSelectorHeader')}
      snapPoints={SNAP_POINTS}
      testID="recurring-type-selector"
    >
      <Box paddingHorizontal="gutter">
        <SmallCell
          LeftmostColumn={<VANTUIcon name="CashControlAddMoney" size="sxl" product="Cash" />}
          leftColumnPrimaryLabel={templateTs1('profileRecurringTransferAddMoneyLabel')}
          leftColumnSecondaryLabel={templateTs1('profileRecurringTransferAddMoneySubLabel')}
          borderBottom
          onPress={props.onAddMoneyPress}
          analytics={['RecurringTransferTypeSelector', { type: 'AddMoney' }]}
          testID="recurring-type-add-money"
        />
        <SmallCell
          LeftmostColumn={<VANTUIcon name="CashControlTransfer" size="sxl" product="Cash" />}
          leftColumnPrimaryLabel={templateTs1('profileRecurringTransferTransferMoneyLabel')}
          leftColumnSecondaryLabel={templateTs1('profileRecurringTransferTransferMoneySubLabel')}
          multilineSecondaryLabel
          onPress={props.onTransferMoneyPress}
          analytics={['RecurringTransferTypeSelector', { type: 'TransferMoney' }]}
          testID="recurring-type-transfer-money"
        />
      </Box>
    </ActionSheet>
  );
}
