import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { CreditCardTrackerActionSheet } from './CreditCardTrackerActionSheet';
import { CreditCardTrackerBanner } from './CreditCardTrackerBanner';

interface CreditCardTrackerProps {
  /** Shows the virtual card where the host has it on its own screen. */
  onViewVirtualCard?: () => void;
}

/** One line about a new card, and behind it the rest, until the card is activated. */
export function CreditCardTracker({ onViewVirtualCard }: CreditCardTrackerProps) {
  const { actionSheetRef, openSheet } = useSheet();
  return (
    <>
      <CreditCardTrackerBanner onLinkPress={openSheet} />
      <CreditCardTrackerActionSheet
        actionSheetRef={actionSheetRef}
        onViewVirtualCard={onViewVirtualCard}
      />
    </>
  );
}
