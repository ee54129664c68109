import type { Shapes } from 'vantu-ui/icons/shapes';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { type CardArtProps, CardArtwork, squiggle } from './CardArtwork';

const PLUS: Shapes = [['path', { d: 'M179 92v42M158 113h42' }]];
const RING: Shapes = [['circle', { cx: 179, cy: 113, r: 38 }]];

/** Stands where the first card of a wallet will be. */
export function GettingStarted(size: CardArtProps) {
  const { colors } = useDesignTheme();
  return (
    <CardArtwork
      {...size}
      background={[colors.productWalletDark, colors.productWallet2ExtraDark]}
      layers={[
        squiggle(colors.productWalletPrimary, 0.14),
        { shapes: RING, color: colors.productWalletPrimary, fillOpacity: 1 },
        { shapes: PLUS, color: colors.productWallet2ExtraDark, strokeWidth: 7 },
      ]}
    />
  );
}
