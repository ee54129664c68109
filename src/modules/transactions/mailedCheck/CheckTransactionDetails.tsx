import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import { toAddressTextArray } from '@/core/forms/address/formatAddress';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MailedCheck } from '@/domain/transactions/transactionDetails';
import { toUTCArrivalDate } from '@/domain/transactions/transactionFormats';
import { toCheckTimelineItem } from './toCheckTimelineItem';
import './strings';

interface CheckTransactionDetailsProps {
  check: MailedCheck;
  /** As it is to be shown, such as "$120.00". */
  amount: string;
  /** Set where more cells follow in the card. */
  borderBottom?: boolean;
}

/** The way of a mailed check, as cells for the card of a transaction's details. */
export function CheckTransactionDetails(props: CheckTransactionDetailsProps) {
  const { check, amount, borderBottom } = props;
  const steps = check.check_timeline ?? [];
  return (
    <>
      <DetailsCell
        leftColumnPrimaryLabel={templateTs1('transactionDetailsExpectedArrival')}
        leftColumnSecondaryLabel={toUTCArrivalDate(check.estimated_arrival_date)}
        chevron={false}
        borderBottom
        testID="check-arrival"
      />
      {steps.length > 0 ? (
        <Timeline
          items={steps.map((step, index) => ({
            ...toCheckTimelineItem(step, amount),
            testID: `check-step-${index}`,
          }))}
          timelineHeight="m"
          borderBottomWidth={1}
          borderBottomColor="borderSecondary"
          testID="check-timeline"
        />
      ) : null}
      <DetailsCell
        leftColumnPrimaryLabel={templateTs1('transactionDetailsMailedTo')}
        leftColumnSecondaryLabel={envelopeOf(check.recipient)}
        multilineSecondaryLabel
        chevron={false}
        borderBottom={borderBottom || Boolean(check.memo)}
        testID="check-recipient"
      />
      {check.memo ? (
        <DetailsCell
          leftColumnPrimaryLabel={templateTs1('transactionDetailsMemo')}
          leftColumnSecondaryLabel={check.memo}
          multilineSecondaryLabel
          chevron={false}
          borderBottom={borderBottom}
          testID="check-memo"
        />
      ) : null}
    </>
  );
}

const envelopeOf = ({ name, address1, city, state, postal_code }: MailedCheck['recipient']) =>
  [
    name,
    ...toAddressTextArray({
      addressLine1: address1 ?? '',
      city: city ?? '',
      state: state ?? '',
      postalCode: postal_code?.slice(0, 5) ?? '',
    }),
  ].join('\n');
