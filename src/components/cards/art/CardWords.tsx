import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { TamloLogo } from 'vantu-ui/atoms/logos';
import { Text } from 'vantu-ui/atoms/Text';
import type { ColorKey } from 'vantu-ui/theme/colors';

interface Props {
  /** Of the card. */
  width: number;
  color: ColorKey;
}

/** The brand, high enough to be read while other cards lie over this one. */
export const CardLogo = ({ width, color }: Props) => (
  <Box style={[StyleSheet.absoluteFill, { top: width * 0.045, left: width * 0.07 }]}>
    <TamloLogo color={color} height={width * 0.075} />
  </Box>
);

/** A word in the lower right corner: what the card is, or whose network it pays through. */
export const CardWord = ({ width, color, word }: Props & { word: string }) => (
  <Box position="absolute" style={{ right: width * 0.06, bottom: width * 0.05 }}>
    <Text variant="title-s-bold" color={color} fontSize={width * 0.05} lineHeight={width * 0.065}>
      {word}
    </Text>
  </Box>
);
