import { useRef } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { CardTrackerActionSheet } from '@/components/cardTracker/CardTrackerActionSheet';
import { CardTrackerBanner } from '@/components/cardTracker/CardTrackerBanner';
import { TaskCarousel } from '@/components/taskCarousel/TaskCarousel';
import { useAppSelector } from '@/core/store/hooks';
import { selectUnactivatedCard } from '@/domain/banking/debitCardSelectors';
import { useCardCarouselTaskWithLoadEvent } from '@/domain/cardTasks/useCardCarouselTasks';

/** Where the card is that will replace this one. */
export function NewCardTracker({ onShowNumber }: { onShowNumber: () => void }) {
  const sheet = useRef<SheetHandle>(null);
  const isExpected = useAppSelector(selectUnactivatedCard) !== undefined;
  if (!isExpected) return null;
  return (
    <>
      <CardTrackerBanner onLinkPress={() => sheet.current?.present()} />
      <CardTrackerActionSheet actionSheetRef={sheet} onViewCardDetails={onShowNumber} />
    </>
  );
}

/** What the customer could do with the card next. */
export function CardTasks() {
  const { filteredTasks, isLoading } = useCardCarouselTaskWithLoadEvent();
  return <TaskCarousel tasks={filteredTasks} isLoading={isLoading} product="Cash" />;
}
