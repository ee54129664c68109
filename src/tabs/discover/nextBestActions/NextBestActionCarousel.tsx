/*
 * Renders the next best actions as a titled section of cards, with the hook supplying what isn't
 * fixed here.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { CardsSection } from '../CardsSection';
import { useNextBestActionCarouselCards } from './useNextBestActionCarouselCards';
import './strings';

/** What the customer could use next. */
export function NextBestActionCarousel() {
  // isNewContent is taken out so that it isn't passed on to CardsSection with the rest.
  const { isNewContent, ...carousel } = useNextBestActionCarouselCards({
    automaticMarkSeenOnAppBackground: true,
  });
  return (
    <CardsSection
      {...carousel}
      title={templateTs1('nextBestActionsTitle')}
      name="Next Best Actions"
      testID="next-best-actions"
    />
  );
}
