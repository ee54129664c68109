/*
 * Draws a showcase card for a row of them, in a large or a small form. The variant picks both the
 * measures from the theme and the layout: the large one sets icon, texts and button side by side,
 * the small one puts the button below the texts. The text colour comes back from the frame through
 * the children function.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { InfoDisplay } from './InfoDisplay';
import { CardButton, ShowcaseCard, type ShowcaseCardProps } from './ShowcaseCard';

type CarouselCardProps = ShowcaseCardProps & {
  /** Beside the texts of a large card. */
  Icon?: ReactNode;
  variant: 'l' | 's';
};

/** A card in a row of them, as wide as the screen or half of it. */
export function ShowcaseCarouselCard({ variant, ...card }: CarouselCardProps) {
  const { showcaseCarouselCardVariants: sizes } = useDesignTheme();
  // The capital letters matter: JSX takes a lower-case name for a built-in element, not for a
  // variable.
  const CTA = variant === 'l' ? CTALarge : CTASmall;
  return (
    <ShowcaseCard {...card} size={{ ...sizes.defaults, ...sizes[variant] }}>
      {(color) => <CTA {...card} color={color} testID={`${card.testID}-cta`} />}
    </ShowcaseCard>
  );
}

/**
 * The testID in here already ends in "-cta", so a card "promo" has a title "promo-cta-title" and a
 * button "promo-cta-button".
 */
type CTAProps = Omit<CarouselCardProps, 'variant'> & { color: ColorKey };

const CTALarge = ({ Icon, ...card }: CTAProps) => (
  <Box flexDirection="row" alignItems="center" gap="s">
    {Icon}
    <Box flex={1}>
      <CarouselInfoDisplay {...card} />
    </Box>
    <CardButton {...card} />
  </Box>
);

/**
 * An Icon may be among the props, but isn't drawn in this layout.
 */
const CTASmall = (card: CTAProps) => (
  <Box gap="m">
    <CarouselInfoDisplay {...card} />
    <CardButton {...card} />
  </Box>
);

const CarouselInfoDisplay = ({ eyebrow, title, subhead, color, testID }: CTAProps) => (
  <InfoDisplay
    eyebrow={eyebrow}
    title={title}
    titleVariant="title-m-bold"
    titleNumberOfLines={1}
    subhead={subhead}
    subheadVariant="title-s-medium"
    color={color}
    testID={testID}
  />
);
