import { RdcTransactionDetailsCard } from '@/components/checkDeposit/RdcTransactionDetailsCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getRdcStatusHeader } from './getRdcStatusHeader';
import { getRdcTimelineSteps } from './getRdcTimelineSteps';
import { RdcPhotosSection } from './RdcPhotosSection';
import type { RdcProgress } from './RdcProgress';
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
      <RdcPhotosSection
        frontCheckBase64={rdc.front_base64_image}
        backCheckBase64={rdc.back_base64_image}
      />
    </>
  );
}
