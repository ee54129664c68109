import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { toCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransferFrequencyTextMap } from '@/domain/transfers/texts/frequencyTexts';
import { NoRecurringTransfers, TransferSelectorActionSheet } from './RecurringTransferStarts';
import { RecurringTransfersSkeleton } from './RecurringTransfersSkeleton';
import type { ShownRecurringTransfer } from './useRecurringTransfers';
import { useRecurringTransfersScreen } from './useRecurringTransfersScreen';
import './strings';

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

interface RecurringTransferRowProps {
  transfer: ShownRecurringTransfer;
  borderBottom: boolean;
  onPress: () => void;
}

function RecurringTransferRow({ transfer, ...cell }: RecurringTransferRowProps) {
  const { from, to } = transfer;
  return (
    <SmallCell
      LeftmostColumn={
        <TransferIcon
          transferAccount={to.account}
          iconName={to.account ? undefined : 'MoneyMovementBank'}
          product="Cash"
        />
      }
      leftColumnPrimaryLabel={templateTs1('recurringTransferRowTo', { name: to.name })}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={templateTs1('recurringTransferRowFrom', { name: from.name })}
      leftColumnTertiaryLabel={TransferFrequencyTextMap[transfer.frequency]}
      rightColumnPrimaryLabel={toCurrencyFormat(transfer.amount)}
      analytics={['RecurringTransferCell', { transferType: transfer.transfer_type }]}
      testID={`recurring-transfer-${transfer.id}`}
      {...cell}
    />
  );
}
