import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { NoRecurringTransfers } from './NoRecurringTransfers';
import { RecurringTransferRow } from './RecurringTransferRow';
import { RecurringTransfersSkeleton } from './RecurringTransfersSkeleton';
import './strings';
import { TransferSelectorActionSheet } from './TransferSelectorActionSheet';
import { useRecurringTransfersScreen } from './useRecurringTransfersScreen';

/** The transfers that repeat by themselves, and the way to a new one. */
export function RecurringTransfersScreen() {
  const { transfers, canSetUp, hasFailed, ...screen } = useRecurringTransfersScreen();
  const starts = {
    onAddMoneyPress: screen.handleAddMoneyPressed,
    onTransferMoneyPress: screen.handleTransferMoneyPressed,
  };
  return (
    <ScrollLayout
      headerHeight={useHeaderHeight()}
      enableRefresh
      onRefresh={screen.refetch}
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
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('recurringTransfersLoadFailedTitle')}
          onRetry={screen.refetch}
          testID="recurring-transfers-load-failed"
        />
      ) : null}
      {transfers || hasFailed ? null : <RecurringTransfersSkeleton />}
      {transfers?.length === 0 ? <NoRecurringTransfers canSetUp={canSetUp} {...starts} /> : null}
      {transfers?.length ? (
        <Card marginTop="m" testID="recurring-transfers-list">
          {transfers.map((transfer, index) => (
            <RecurringTransferRow
              key={transfer.id}
              transfer={transfer}
              borderBottom={index < transfers.length - 1}
              onPress={() => screen.openDetails(transfer.id)}
            />
          ))}
        </Card>
      ) : null}
      <TransferSelectorActionSheet actionSheetRef={screen.actionSheetRef} {...starts} />
    </ScrollLayout>
  );
}
