import { Box } from 'vantu-ui/atoms/Box';
import { TamloLogo } from 'vantu-ui/atoms/logos';
import { Text } from 'vantu-ui/atoms/Text';
import { CARD_MARGIN_SHARE } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import type { ColorKey } from 'vantu-ui/theme/colors';

interface Props {
  /** Of the card. */
  width: number;
  color: ColorKey;
}

/* The brand and a bank's name stand on one line, high enough to be read while other cards lie over this one. */

export const CardLogo = ({ width, color }: Props) => (
  <Box position="absolute" style={{ left: width * CARD_MARGIN_SHARE, top: width * 0.025 }}>
    <TamloLogo color={color} height={width * 0.056} />
  </Box>
);

export const CardIssuer = ({ width, color, issuer }: Props & { issuer: string }) => (
  // Leaves the right corner to a tag.
  <Box
    position="absolute"
    width={width * 0.62}
    style={{ left: width * CARD_MARGIN_SHARE, top: width * 0.033 }}
  >
    <Text
      variant="title-s-bold"
      color={color}
      fontSize={width * 0.045}
      lineHeight={width * 0.06}
      numberOfLines={1}
      ellipsizeMode="tail"
    >
      {issuer}
    </Text>
  </Box>
);

/** A word in the lower right corner: what the card is, or whose network it pays through. */
export const CardWord = ({ width, color, word }: Props & { word: string }) => (
  <Box
    position="absolute"
    style={{ right: width * CARD_MARGIN_SHARE, bottom: width * CARD_MARGIN_SHARE }}
  >
    <Text variant="title-s-bold" color={color} fontSize={width * 0.05} lineHeight={width * 0.065}>
      {word}
    </Text>
  </Box>
);
