/*
 * Offers the ways into a new recurring transfer, either as ideas on an empty page or as rows in an
 * action sheet. Both parts take the same pair of handlers, one for bringing money in and one for
 * moving it on, so a start behaves alike wherever it is pressed. Neither part navigates or keeps
 * state; what follows a press is up to the parent.
 */
import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { Task } from 'vantu-ui/molecules/Task';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * Each component adds one prop of its own to this pair: the empty page needs canSetUp, the action
 * sheet needs the ref that controls it.
 */
export interface RecurringTransferStarts {
  onAddMoneyPress: () => void;
  onTransferMoneyPress: () => void;
}

/**
 * Kept outside the component so that the sheet receives the same array on every render.
 */
const SNAP_POINTS = ['50%'];

/** What recurring transfers are good for; the ideas show while one can be set up. */
export function NoRecurringTransfers(props: RecurringTransferStarts & { canSetUp: boolean }) {
  // When nothing can be set up, the icon and the texts remain and both tasks disappear, so no
  // press can start a transfer from here. The transfer task comes before the top-up task, the
  // reverse of the order in the action sheet.
  return (
    <Box paddingTop="xl" testID="recurring-transfers-empty">
      <Box alignItems="center">
        <VANTUIcon name="CashControlRecurring" size="huge" product="Cash" />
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
            product="Cash"
            onPress={props.onTransferMoneyPress}
            analytics={['RecurringTransferTask', { type: 'TransferMoney' }]}
            testID="recurring-task-transfer-money"
          />
          <Task
            header={templateTs1('recurringTransfersTopUpTaskHeader')}
            subHeader={templateTs1('recurringTransfersTopUpTaskSubheader')}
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

/** Whether a new recurring transfer brings money in, or moves it on. */
export function TransferSelectorActionSheet(
  props: RecurringTransferStarts & { actionSheetRef: Ref<SheetHandle> },
) {
  // The parent holds the ref, and there is no visible prop, so showing the sheet is the parent's
  // job. The rows pass their press straight to the handlers and make no call to close the sheet.
  // The analytics type, AddMoney or TransferMoney, tells them apart under one event name.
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
          onPress={props.onTransferMoneyPress}
          analytics={['RecurringTransferTypeSelector', { type: 'TransferMoney' }]}
          testID="recurring-type-transfer-money"
        />
      </Box>
    </ActionSheet>
  );
}
