import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import {
  renderVantuUpsCarouselCard,
  SHOWCASE_MINI_CARD_WIDTH,
} from '@/components/discover/VantuUpsCarouselCard';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import { useBlurEffect } from '@/core/navigation/useBlurEffect';
import {
  type DiscoverCarouselCard,
  getTrackingLoadAnalytics,
} from '@/domain/discover/DiscoverCarouselCard';

/** How a section comes in once it has loaded. */
export const SECTION_ENTRANCE = { opacity: 0, durationMs: 400 };

type CardsSectionProps = {
  title: string;
  cards: DiscoverCarouselCard[];
  isLoading: boolean;
  /** Told of the cards that the customer had before them when they leave the tab. */
  markCarouselTilesSeen: (ids: string[]) => void;
  /** The section's name for those who count what was shown, and how long it took. */
  name: string;
  testID: string;
};

/** A titled carousel of cards; nothing where there are none. */
export function CardsSection(props: CardsSectionProps) {
  const { title, cards, isLoading, markCarouselTilesSeen, name, testID } = props;
  useLoadEvent(
    name.replaceAll(' ', ''),
    isLoading
      ? { status: 'loading' }
      : { status: 'loaded', properties: getTrackingLoadAnalytics(cards) },
  );
  useBlurEffect(() => {
    if (!isLoading) markCarouselTilesSeen(cards.map(({ id }) => id));
  });
  if (isLoading) return <CardsSectionSkeleton title={title} name={name} testID={testID} />;
  if (cards.length === 0) return null;
  return (
    <AnimatedBox entering={SECTION_ENTRANCE} disabledExiting marginBottom="l" testID={testID}>
      <SectionTitle title={title} marginHorizontal="gutter" testID={testID} />
      <Carousel
        data={cards}
        renderItem={renderVantuUpsCarouselCard}
        itemWidth={SHOWCASE_MINI_CARD_WIDTH}
        gap="s"
        paddingHorizontal="m"
        testID={`${testID}-carousel`}
      />
    </AnimatedBox>
  );
}

function CardsSectionSkeleton({
  title,
  name,
  testID,
}: Record<'title' | 'name' | 'testID', string>) {
  useComponentTimeTracking({ key: name });
  const { height, borderRadius } = useDesignTheme().showcaseSingleCardMiniVariants.defaults;
  return (
    <Box marginBottom="l" testID={`${testID}-skeleton`}>
      <SectionTitle title={title} marginHorizontal="gutter" testID={testID} />
      <Skeleton height={height} borderRadius={borderRadius} marginHorizontal="m" />
    </Box>
  );
}
