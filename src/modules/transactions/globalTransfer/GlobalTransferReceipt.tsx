import { View } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import {
  GlobalTransferDetailsCard,
  GlobalTransferPaymentOverviewCard,
} from '@/components/GlobalTransferDetailsCard';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { toDateAndTimeFormat } from '@/core/dates/formatDate';
import { type StepLooks, StepTimeline } from '@/core/layout/StepTimeline';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GlobalTransferDetails } from '@/domain/globalTransfer/endpoints';
import {
  type GlobalTransferTimelineStatus,
  type GlobalTransferTimelineStep,
  makeGlobalTransferTransactionTimeline,
} from '@/domain/globalTransfer/makeGlobalTransferTransactionTimeline';
import { makeReadableServiceOptionLabel } from '@/domain/globalTransfer/serviceOptions';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import type { ViewShotRef } from '@/platform/share/captureViewShotAndShare';
import { GlobalTransferDetailsHeader } from './GlobalTransferDetailsHeader';
import type { GlobalTransferDetailsSelection } from './useGlobalTransferDetails';
import '../details/strings';
import './strings';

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

const globalTransferTimelineIconMap: StepLooks<GlobalTransferTimelineStatus> = {
  COMPLETED: { icon: 'GenericCheck' },
  CANCELED: { icon: 'GenericClose', iconColor: 'accentE', wellColor: 'backgroundTertiary' },
  PENDING: {},
};

interface GlobalTransferDetailsTimelineCardProps {
  timeline: GlobalTransferTimelineStep[];
  sectionTitle?: string;
  testID: string;
}

function GlobalTransferDetailsTimelineCard(props: GlobalTransferDetailsTimelineCardProps) {
  const { timeline, sectionTitle = templateTs1('globalTransferStatusHeader'), testID } = props;
  if (timeline.length === 0) return null;
  return (
    <>
      <SectionTitle size="tiny" title={sectionTitle} testID={testID} />
      <Card>
        <StepTimeline timeline={timeline} looks={globalTransferTimelineIconMap} testID={testID} />
      </Card>
    </>
  );
}

/** Who gets the money, where and how. */
function GlobalTransferReceiverDetailsCard({ details }: { details: GlobalTransferDetails }) {
  const delivery = [
    makeReadableServiceOptionLabel(details.service_option_code),
    details.service_option_routing_name,
  ];
  return (
    <GlobalTransferDetailsCard
      cellList={[
        {
          testID: 'name',
          leftColumnPrimary: templateTs1('globalTransferReceiverNameLabel'),
          leftColumnSecondary: details.receiver_name,
        },
        {
          testID: 'country',
          leftColumnPrimary: templateTs1('globalTransferReceiverCountryLabel'),
          leftColumnSecondary: details.destination_country_name,
        },
        {
          testID: 'delivery',
          leftColumnPrimary: templateTs1('globalTransferReceiverDeliveryLabel'),
          leftColumnSecondary: delivery.filter(Boolean).join(', '),
        },
      ]}
      testID="global-transfer-receiver"
    />
  );
}

const GlobalTransferRefundDetailsCard = ({ transactionDate }: { transactionDate: string }) => (
  <Card testID="global-transfer-refund">
    <DetailsRow
      title={templateTs1('globalTransferTransferTypeTitle')}
      subtitle={templateTs1('globalTransferLabel')}
      borderBottom
      testID="global-transfer-refund-type"
    />
    <DetailsRow
      title={templateTs1('transactionDetailsPostedDateHeader')}
      subtitle={toDateAndTimeFormat(transactionDate, 'lt_month_sn_day_lex_ln_year')}
      testID="global-transfer-refund-date"
    />
  </Card>
);
