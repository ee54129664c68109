import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { type CardArtProps, CardArtwork, chip, magneticStripe, squiggle } from './CardArtwork';
import { CardLogo, CardWord } from './CardWords';

/* The cards that the app's own products come with. */

const DEBIT = 'debit';

export function TamloBlueSquiggleCardFront(size: CardArtProps) {
  const { colors } = useDesignTheme();
  return (
    <CardArtwork
      {...size}
      background={[colors.accentAMid, colors.azureDark, colors.accentAExtraDark]}
      layers={[squiggle(colors.azure, 0.55), ...chip]}
    >
      <CardLogo width={size.width} color="white" />
      <CardWord width={size.width} color="white" word={DEBIT} />
    </CardArtwork>
  );
}

export function TamloDarkSquiggleCardFront(size: CardArtProps) {
  const { colors } = useDesignTheme();
  return (
    <CardArtwork
      {...size}
      background={[colors.gray700, colors.gray1000]}
      layers={[squiggle(colors.azureDark, 0.8), ...chip]}
    >
      <CardLogo width={size.width} color="azureLight" />
      <CardWord width={size.width} color="azureLight" word={DEBIT} />
    </CardArtwork>
  );
}

export function RetailCardFront(size: CardArtProps) {
  const { colors } = useDesignTheme();
  return (
    <CardArtwork
      {...size}
      background={[colors.grovaneMidBlue, colors.grovaneBlue, colors.grovaneDarkBlue]}
      layers={chip}
    >
      <CardLogo width={size.width} color="white" />
      <CardWord width={size.width} color="white" word={DEBIT} />
    </CardArtwork>
  );
}

/** The backs are light, as the number is written on them in a dark colour. */
export function BlueSquiggleCardBack(size: CardArtProps) {
  const { colors } = useDesignTheme();
  return (
    <CardArtwork
      {...size}
      background={[colors.azureXLight, colors.azureLight]}
      layers={[squiggle(colors.white, 0.35), magneticStripe(colors.accentAExtraDark)]}
    />
  );
}

export function RetailCardBack(size: CardArtProps) {
  const { colors } = useDesignTheme();
  return (
    <CardArtwork
      {...size}
      background={[colors.white, colors.azureXLight]}
      layers={[magneticStripe(colors.gray850)]}
    />
  );
}

export function CreditCardBlueSquiggleCardBack(size: CardArtProps) {
  const { colors } = useDesignTheme();
  return (
    <CardArtwork
      {...size}
      background={[colors.azureDark, colors.azure2XDark]}
      layers={[squiggle(colors.azure, 0.2), magneticStripe(colors.gray600)]}
    />
  );
}
