import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { GlobalTransferDetailsCard } from '@/components/GlobalTransferDetailsCard';
import { ShareReceiptButton } from '@/components/ShareReceiptButton';
import { useLoader } from '@/core/loader/useLoader';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ViewShotRef } from '@/platform/share/captureViewShotAndShare';
import { ParentTransaction } from '../details/related/RelatedCard';
import { TransactionDetailsLayout } from '../details/TransactionDetailsLayout';
import type { TransactionDetailsParams } from '../routes';
import { GlobalTransferReceipt } from './GlobalTransferReceipt';
import { useGlobalTransferDetails } from './useGlobalTransferDetails';
import '@/domain/transactions/strings';
import './strings';

/** Money sent abroad, or its refund. */
export function GlobalTransferTransactionDetailsScreen({
  route,
}: StaticScreenProps<TransactionDetailsParams>) {
  const { query, ...selection } = useGlobalTransferDetails(route.params);
  const { transaction, isRefund, isCancelable, originatingTransaction, tamloPoints } = selection;
  const receipt: ViewShotRef = useRef(null);
  const referenceNumber = selection.globalTransferDetails?.reference_number;
  const { navigate } = useNavigation();
  useLoader({ isLoading: query.isFetching && !transaction, variant: 'opaque' });

  if (!transaction) {
    return <TransactionDetailsLayout query={query}>{() => null}</TransactionDetailsLayout>;
  }
  return (
    <ScrollLayout
      withoutGutter
      footer={<ShareReceiptButton receipt={receipt} />}
      testID="global-transfer-details"
    >
      <GlobalTransferReceipt ref={receipt} transaction={transaction} selection={selection} />
      <Box paddingHorizontal="gutter">
        {tamloPoints?.payout ? (
          <GlobalTransferDetailsCard
            sectionTitle={templateTs1('globalTransferPointsTitle')}
            cellList={[
              {
                testID: 'payout',
                leftColumnPrimary: tamloPoints.displayName,
                leftColumnSecondary: templateTs1('transactionCellPoints', {
                  points: tamloPoints.payout,
                }),
              },
            ]}
            testID="global-transfer-points"
          />
        ) : null}
        {isRefund && originatingTransaction && (
          <ParentTransaction
            originalTransaction={originatingTransaction}
            detailsScreen="GlobalTransferTransactionDetails"
          />
        )}
        {isCancelable && referenceNumber ? (
          <Box marginBottom="m">
            <Button
              variant="tertiary"
              color="productCash"
              onPress={() =>
                navigate('GlobalTransfer', {
                  screen: 'GlobalTransferCancelTransactionScreen',
                  params: { ...route.params, referenceNumber },
                })
              }
              analytics={['GlobalTransferCancelButton']}
              testID="global-transfer-cancel"
            >
              {templateTs1('globalTransferCancelButton')}
            </Button>
          </Box>
        ) : null}
        <TransactionDetailsScreenDisclosure />
      </Box>
    </ScrollLayout>
  );
}

/** Who carries the transfer out, and where to turn about it. */
const TransactionDetailsScreenDisclosure = () => (
  <Text variant="title-xs-regular" color="contentTertiary" marginHorizontal="s" marginBottom="l">
    <InlineLink
      accessibilityRole="link"
      color="contentLink"
      underline={false}
      onPress={() => openUrlInBrowser(config.GLOBAL_TRANSFER_REMVIRA_HELP_CENTER_WEBSITE)}
      analytics={['GlobalTransferHelpCenterLink']}
      testID="global-transfer-help"
    >
      {templateTs1('globalTransferDetailsDisclaimerLink')}
    </InlineLink>
    {templateTs1('globalTransferDetailsDisclaimer')}
  </Text>
);
