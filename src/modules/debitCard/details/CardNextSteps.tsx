/*
 * Provides what the card's page shows around the card: a tracker while there is an unactivated
 * card, and the tasks. The tracker's banner opens the action sheet through a ref, and the sheet
 * can ask the page to show the card's number.
 */
import { useRef } from 'react';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { CardTrackerActionSheet } from '@/components/cardTracker/CardTrackerActionSheet';
import { CardTrackerBanner } from '@/components/cardTracker/CardTrackerBanner';
import { TaskCarousel } from '@/components/taskCarousel/TaskCarousel';
import { useAppSelector } from '@/core/store/hooks';
import { selectUnactivatedCard } from '@/domain/banking/debitCardSelectors';
import { useCardCarouselTaskWithLoadEvent } from '@/domain/cardTasks/useCardCarouselTasks';

interface NewCardTrackerProps {
  /** Of the card in view. */
  lastFour: string;
  /**
   * Passed on to the sheet. Whether the number is shown is the page's state, so the tracker can
   * only ask.
   */
  onShowNumber: () => void;
}

/** Where the customer's next card is. */
export function NewCardTracker({ lastFour, onShowNumber }: NewCardTrackerProps) {
  const sheet = useRef<SheetHandle>(null);
  // Concerns the unactivated card, whereas lastFour belongs to the card in view; the two differ
  // when a used card is shown.
  const isExpected = useAppSelector(selectUnactivatedCard) !== undefined;
  if (!isExpected) return null;
  return (
    <>
      <CardTrackerBanner onLinkPress={() => sheet.current?.present()} />
      <CardTrackerActionSheet
        actionSheetRef={sheet}
        lastFour={lastFour}
        onViewCardDetails={onShowNumber}
      />
    </>
  );
}

/** What the customer could do with the card next. */
export function CardTasks() {
  // Runs while CardTasks is mounted, and so not for a frozen card, which gets the banner instead.
  const { filteredTasks, isLoading } = useCardCarouselTaskWithLoadEvent();
  return <TaskCarousel tasks={filteredTasks} isLoading={isLoading} product="Cash" />;
}
