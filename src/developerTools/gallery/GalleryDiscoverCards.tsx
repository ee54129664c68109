import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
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
    </Box>
  );
}
