/*
 * Shows a deposited check on one card: an optional status on top, the timeline of its steps, and
 * the reference number at the bottom. It also defines the step types that the step builders use,
 * and the timeline component that the card draws.
 */
import { Card } from 'vantu-ui/molecules/cards/Card';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { type StepLooks, StepTimeline, type TimelineStep } from '@/core/layout/StepTimeline';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface RdcTransactionDetailsCardProps {
  timeline: RdcTimelineStep[];
  receiptNumber: string;
  /**
   * Left out, the card starts with the timeline. Header and text come together, so there is no
   * status with only one of them.
   */
  status?: { header: string; text: string };
  testID: string;
}

/** Where a deposited check stands, and the number by which support finds it. */
export function RdcTransactionDetailsCard(props: RdcTransactionDetailsCardProps) {
  const { timeline, receiptNumber, status, testID } = props;
  return (
    <Card testID={testID}>
      {status ? (
        <DetailsCell
          leftColumnPrimaryLabel={status.header}
          leftColumnSecondaryLabel={status.text}
          multilineSecondaryLabel
          chevron={false}
          borderBottom
          testID={`${testID}-status`}
        />
      ) : null}
      <RdcDetailsTimeline timeline={timeline} testID={`${testID}-timeline`} />
      <DetailsCell
        leftColumnPrimaryLabel={templateTs1('rdcSubmittedReferenceNumber')}
        leftColumnSecondaryLabel={receiptNumber}
        multilineSecondaryLabel
        chevron={false}
        borderTopWidth={1}
        borderTopColor="borderSecondary"
        testID={`${testID}-receipt`}
      />
    </Card>
  );
}

/**
 * Each status needs an entry in the icon map below, so a new one has to be added in both places.
 */
export type RdcTimelineStatus = 'PENDING' | 'COMPLETED' | 'FAILED' | 'DECLINED';
export type RdcTimelineStep = TimelineStep<RdcTimelineStatus>;

/**
 * Shared by DECLINED and FAILED, which therefore look the same; only the title of the step tells
 * them apart. `as const` keeps the names as literals, as a plain string would be too wide for an
 * icon or colour name.
 */
const REFUSED = {
  icon: 'GenericClose',
  iconColor: 'accentE',
  wellColor: 'backgroundTertiary',
} as const;

const rdcStatusTimelineIconMap: StepLooks<RdcTimelineStatus> = {
  COMPLETED: { icon: 'GenericCheck', iconColor: 'accentA' },
  DECLINED: REFUSED,
  FAILED: REFUSED,
  PENDING: {},
};

/** The steps of a check deposited by photo. */
export const RdcDetailsTimeline = (props: { timeline: RdcTimelineStep[]; testID: string }) => (
  <StepTimeline {...props} looks={rdcStatusTimelineIconMap} />
);
