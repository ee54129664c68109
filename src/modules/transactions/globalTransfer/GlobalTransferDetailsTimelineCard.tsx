import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { type StepLooks, StepTimeline } from '@/core/layout/StepTimeline';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  GlobalTransferTimelineStatus,
  GlobalTransferTimelineStep,
} from '@/domain/globalTransfer/makeGlobalTransferTransactionTimeline';
import './strings';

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

export function GlobalTransferDetailsTimelineCard(props: GlobalTransferDetailsTimelineCardProps) {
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
