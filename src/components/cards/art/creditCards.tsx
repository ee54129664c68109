import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { type CardArtProps, CardArtwork, chip, squiggle } from './CardArtwork';
import { CardLogo, CardWord } from './CardWords';

/* The credit cards of the app's own, by what they give back. */

const CREDIT = 'credit';

export function CashRewardsCard(size: CardArtProps) {
  const { colors } = useDesignTheme();
  return (
    <CardArtwork
      {...size}
      background={[colors.productCreditCardDark, colors.gray1000]}
      layers={[squiggle(colors.productCreditCardPrimary, 0.35), ...chip]}
    >
      <CardLogo width={size.width} color="white" />
      <CardWord width={size.width} color="white" word={CREDIT} />
    </CardArtwork>
  );
}

export function GrovaneSpendCard(size: CardArtProps) {
  const { colors } = useDesignTheme();
  return (
    <CardArtwork
      {...size}
      background={[colors.grovaneBlue, colors.grovaneDarkBlue]}
      layers={[squiggle(colors.grovaneMidBlue, 0.6), ...chip]}
    >
      <CardLogo width={size.width} color="white" />
      <CardWord width={size.width} color="white" word={CREDIT} />
    </CardArtwork>
  );
}
