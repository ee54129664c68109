import { Card } from 'vantu-ui/molecules/cards/Card';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { RdcTransactionDetailsCard } from '@/components/checkDeposit/RdcTransactionDetailsCard';
import { toDateFormat } from '@/core/dates/formatDate';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getHoldEnd,
  getRdcTimelineSteps,
  isHoldOver,
  type RdcProgress,
} from './getRdcTimelineSteps';
import { RdcPhotosSection } from './RdcPhotosSection';
import './strings';

/** A deposited check: where it stands, its steps and its photos. */
export function RdcTransactionDetails(props: RdcProgress & { isPending: boolean }) {
  const { rdc, hold = rdc.hold, isPending } = props;
  const text = getRdcStatusHeader({ rdc, hold, isPending });
  return (
    <>
      <RdcTransactionDetailsCard
        status={
          text ? { header: templateTs1('transactionDetailsRdcStatusLabel'), text } : undefined
        }
        timeline={getRdcTimelineSteps({ rdc, hold })}
        receiptNumber={rdc.receipt_number}
        testID="rdc-details"
      />
      {rdc.status === 'DECLINED' || rdc.status === 'CHECK_RETURNED' ? <Refusal rdc={rdc} /> : null}
      <RdcPhotosSection
        frontCheckBase64={rdc.front_base64_image}
        backCheckBase64={rdc.back_base64_image}
      />
    </>
  );
}

/** Why a check brings no money, and how to come by it all the same. */
const Refusal = ({ rdc: { status, risk_factors = [] } }: Pick<RdcProgress, 'rdc'>) => (
  <Card testID="rdc-refusal">
    {risk_factors.length > 0 ? (
      <DetailsCell
        leftColumnPrimaryLabel={templateTs1('transactionDetailsRdcReasonLabel')}
        leftColumnSecondaryLabel={risk_factors
          .map(({ localized_description }) => localized_description)
          .join(' ')}
        multilineSecondaryLabel
        chevron={false}
        borderBottom
        testID="rdc-refusal-reason"
      />
    ) : null}
    <DetailsCell
      leftColumnPrimaryLabel={templateTs1('transactionDetailsRdcNextStepLabel')}
      leftColumnSecondaryLabel={templateTs1(
        status === 'CHECK_RETURNED'
          ? 'transactionDetailsRdcReturnedNextStep'
          : 'transactionDetailsRdcNextStep',
      )}
      multilineSecondaryLabel
      chevron={false}
      testID="rdc-refusal-next-step"
    />
  </Card>
);

/** Where a deposit stands, in one sentence. */
export function getRdcStatusHeader({ rdc, hold, isPending }: RdcProgress & { isPending: boolean }) {
  if (rdc.status === 'CHECK_RETURNED')
    return templateTs1('transactionDetailsRdcFailureStatusHeader');
  if (!isPending) return templateTs1('transactionDetailsRdcCompletedStatusHeader');
  switch (rdc.status) {
    case 'SUBMITTED':
    case 'REVIEW_STARTED':
      return templateTs1('transactionDetailsRdcUnderReviewStatusHeader');
    case 'APPROVED':
      return templateTs1('transactionDetailsRdcApprovedStatusHeader');
    case 'DECLINED':
      return templateTs1('transactionDetailsRdcFailureStatusHeader');
    case 'TRANSACTION_COMPLETED':
      return getRdcTransactionCompletedHeader({ rdc, hold });
    default:
      return '';
  }
}

function getRdcTransactionCompletedHeader({ rdc, hold }: RdcProgress): string {
  const completion = rdc.status_history?.find(({ status }) => status === 'TRANSACTION_COMPLETED');
  const holdEnd = getHoldEnd(hold);
  return completion?.transaction_date && holdEnd && !isHoldOver(hold)
    ? templateTs1('transactionDetailsRdcHoldStatusHeader', {
        holdExpirationDate: toDateFormat(holdEnd, 'lt_month_sn_day'),
      })
    : templateTs1('transactionDetailsRdcApprovedStatusHeader');
}
