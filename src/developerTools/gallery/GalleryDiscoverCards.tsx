import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { PICTURES } from '@/components/discover/pictures';
import { ContentListInfoDisplay } from '@/components/discover/showcase/ContentListInfoDisplay';
import { MultipleFormatImage } from '@/components/discover/showcase/MultipleFormatImage';
import { ShowcaseCarouselCard } from '@/components/discover/showcase/ShowcaseCarouselCard';
import { ShowcaseSingleCard } from '@/components/discover/showcase/ShowcaseSingleCard';
import { SweepGradientBackground } from '@/components/discover/showcase/SweepGradientBackground';
import { useGetCardWidth } from '@/components/discover/showcase/useGetCardWidth';
import { renderVantuUpsCarouselCard } from '@/components/discover/VantuUpsCarouselCard';
import { CARD_GRADIENTS } from '@/domain/discover/cardGradients';
import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import { GallerySample } from './GallerySample';

const CARD = { isDark: true, analytics: ['Gallery'], ctaText: 'Learn more' } as const;

export function GalleryDiscoverCards() {
  const [pressed, setPressed] = useState('nothing');
  const cards: Record<string, DiscoverCarouselCard> = {
    'One button, which does what the card does': {
      ...CARD,
      id: 'one',
      product: 'Cash',
      brandEyebrow: 'vantucash',
      header: 'Pay your bills from here',
      subheader: 'We send the money, by transfer or as a check.',
      onPress: () => setPressed('card'),
    },
    'A button of its own, and long texts': {
      ...CARD,
      id: 'own',
      product: 'Loans',
      brandEyebrow: 'paylater',
      header: 'You can borrow up to $1,250 for what you need at Grovane today',
      subheader: 'Pay it back over months, with every payment known before you decide to buy.',
      imageSource: 'https://assets.vantu.example/none.png',
      onPress: () => setPressed('card'),
      ctaOnPress: () => setPressed('button'),
    },
    'A gradient and a border': {
      ...CARD,
      id: 'gradient',
      brandEyebrow: 'tamlorewards',
      eyebrowColor: 'contentPrimary',
      header: 'Start earning points',
      subheader: '100 points are worth $1.',
      ctaColor: 'productPoints',
      gradient: CARD_GRADIENTS.midnight,
      borderWidth: 2,
      onPress: () => setPressed('card'),
    },
  };
  return (
    <Box>
      <Text testID="pressed">{`Pressed: ${pressed}`}</Text>
      {Object.entries(cards).map(([label, item]) => (
        <GallerySample key={label} label={label}>
          {renderVantuUpsCarouselCard({ item })}
        </GallerySample>
      ))}
      <ShowcaseCards onPress={() => setPressed('showcase')} />
    </Box>
  );
}

/** Cards that no carousel has yet. */
function ShowcaseCards({ onPress }: { onPress: () => void }) {
  const width = useGetCardWidth();
  const card = {
    analytics: ['Gallery'],
    eyebrow: 'Tamlo Cash',
    title: 'Send money abroad',
    subhead: 'It arrives in minutes',
    button: 'Start',
    onPress,
    Icon: <MultipleFormatImage ImageSource={PICTURES.globe} imageSize={48} />,
  } satisfies Partial<Parameters<typeof ShowcaseCarouselCard>[0]>;
  return (
    <>
      <GallerySample label="The head of a list">
        <ContentListInfoDisplay
          eyebrow="Offers"
          title="For you"
          linkSubContent="There is more."
          linkContent="See all"
          onPress={onPress}
          testID="showcase-list"
        />
      </GallerySample>
      <GallerySample label="Cards of a carousel">
        <Box gap="s">
          <ShowcaseCarouselCard
            {...card}
            variant="l"
            label="New"
            gradient={CARD_GRADIENTS.mint}
            testID="showcase-l"
          />
          <ShowcaseCarouselCard {...card} variant="s" testID="showcase-s" />
        </Box>
      </GallerySample>
      {(['xl', 'l', 'm', 's', 'xs'] as const).map((variant) => (
        <GallerySample key={variant} label={`A single card, ${variant}`}>
          <ShowcaseSingleCard
            {...card}
            variant={variant}
            width={width}
            label="New"
            iconTitle={variant === 'xl' ? 'Remvira' : undefined}
            iconSubhead="Delivers it"
            gradient={variant === 'm' ? CARD_GRADIENTS.midnight : undefined}
            testID={`showcase-single-${variant}`}
          />
        </GallerySample>
      ))}
      <GallerySample label="Colors around a point">
        <SweepGradientBackground width={width} height={120}>
          {null}
        </SweepGradientBackground>
      </GallerySample>
    </>
  );
}
