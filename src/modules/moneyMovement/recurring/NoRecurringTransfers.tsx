import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Task } from 'vantu-ui/molecules/Task';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';
import type { RecurringTransferStarts } from './TransferSelectorActionSheet';

/** What recurring transfers are good for; the ideas show while one can be set up. */
export function NoRecurringTransfers(props: RecurringTransferStarts & { canSetUp: boolean }) {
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
