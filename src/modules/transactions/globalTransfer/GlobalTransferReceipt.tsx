import { View } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { GlobalTransferPaymentOverviewCard } from '@/components/globalTransfer/GlobalTransferPaymentOverviewCard';
import type { BankingTransactionDetails } from '@/domain/banking/endpoints/transactionDetails';
import { makeGlobalTransferTransactionTimeline } from '@/domain/globalTransfer/makeGlobalTransferTransactionTimeline';
import type { ViewShotRef } from '@/platform/share/captureViewShotAndShare';
import { GlobalTransferDetailsHeader } from './GlobalTransferDetailsHeader';
import { GlobalTransferDetailsTimelineCard } from './GlobalTransferDetailsTimelineCard';
import { GlobalTransferReceiverDetailsCard } from './GlobalTransferReceiverDetailsCard';
import { GlobalTransferRefundDetailsCard } from './GlobalTransferRefundDetailsCard';
import type { GlobalTransferDetailsSelection } from './selectGlobalTransferDetails';

interface GlobalTransferReceiptProps {
  transaction: BankingTransactionDetails;
  selection: GlobalTransferDetailsSelection;
  ref: ViewShotRef;
}

/** What is shared as a picture. It brings its own ground, without which the picture has none. */
export function GlobalTransferReceipt({ transaction, selection, ref }: GlobalTransferReceiptProps) {
  const { globalTransferDetails: details, globalTransferRefundDetails: refund } = selection;
  return (
    <View ref={ref} collapsable={false}>
      <Box backgroundColor="backgroundPrimary" paddingHorizontal="gutter">
        <GlobalTransferDetailsHeader
          transaction={transaction}
          transferDetails={details}
          isCanceled={details?.status === 'CANCELED'}
          isRefund={selection.isRefund}
          testID="global-transfer-header"
        />
        {details && (
          <>
            <GlobalTransferDetailsTimelineCard
              timeline={makeGlobalTransferTransactionTimeline(transaction)}
              testID="global-transfer-timeline"
            />
            <GlobalTransferPaymentOverviewCard details={details} />
            <GlobalTransferReceiverDetailsCard details={details} />
          </>
        )}
        {refund && <GlobalTransferRefundDetailsCard transactionDate={refund.transactionDate} />}
      </Box>
    </View>
  );
}
