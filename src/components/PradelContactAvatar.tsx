import { Box } from 'vantu-ui/atoms/Box';
import { Picture } from 'vantu-ui/atoms/Picture';
import { Text } from 'vantu-ui/atoms/Text';
import { CircleWell, type CircleWellSize } from 'vantu-ui/molecules/CircleWell';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { TextVariant } from 'vantu-ui/theme/typography';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { addStrings } from '@/core/strings/stringTable';
import { templateTs1 } from '@/core/strings/templateTs1';

addStrings({ contactAvatarAccessibilityLabel: 'profile graphic, ${initials}' });

interface PradelContactAvatarProps {
  name: string;
  lastName?: string;
  /** Of the ring and the initials; the well has its dark shade. */
  color?: string;
  size?: CircleWellSize;
  textVariant?: TextVariant;
  /** Stands in the place of the initials. */
  imageSourceUri?: string;
  borderWidth?: number;
  testID?: string;
}

/** A person, as a picture or by their initials. */
export function PradelContactAvatar(props: PradelContactAvatarProps) {
  const {
    name,
    lastName,
    size = 'default',
    imageSourceUri,
    borderWidth = 4,
    testID,
    color,
    textVariant,
  } = props;
  const { circleWellSize, colors } = useDesignTheme();
  const { ring, well } = shadesOf(color, colors);
  const initials = initialsOf(name, lastName);
  return (
    <Box width={circleWellSize[size].width}>
      <CircleWell
        size={size}
        color={well}
        border={{ borderColor: ring }}
        borderWidth={borderWidth}
        testID={`${testID}-initials-circle-well`}
      >
        {imageSourceUri ? (
          <Picture
            source={{ uri: imageSourceUri }}
            style={circleWellSize[size]}
            accessibilityLabel={templateTs1('contactAvatarAccessibilityLabel', { initials })}
            testID={`${testID}-image`}
          />
        ) : (
          <Text
            variant={textVariant ?? 'title-s-bold'}
            color={ring}
            accessibilityLabel={templateTs1('contactAvatarAccessibilityLabel', { initials })}
            testID={`${testID}-initials`}
          >
            {initials}
          </Text>
        )}
      </CircleWell>
    </Box>
  );
}

/** Colours come from the back end by name, which may be one that this version doesn't know. */
function shadesOf(color: string | undefined, colors: Record<string, string>) {
  const well = color === 'accentA' ? 'accentAExtraDark' : `${color}Dark`;
  const isKnown = color !== undefined && color in colors && well in colors;
  return isKnown
    ? { ring: color as ColorKey, well: well as ColorKey }
    : ({ ring: 'accentA', well: 'accentAExtraDark' } as const);
}

/** One letter of each name; letters may take more than one code unit. */
const initialsOf = (...names: (string | undefined)[]): string =>
  names
    .map((name) => [...(name?.trim() ?? '')][0] ?? '')
    .join('')
    .toUpperCase();

/** The colour behind a customer's initials. */
export const parseUserMonogramColor = (colorName?: string | null) => colorName ?? 'accentA';
