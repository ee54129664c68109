import { Box, type BoxProps } from '../atoms/Box';
import { Spacer } from '../atoms/Spacer';
import { Text } from '../atoms/Text';
import { VANTUIcon } from '../atoms/VANTUIcon';
import type { IconName } from '../icons/icons';
import type { ColorKey } from '../theme/colors';
import { type GradientColors, isGradientColor } from '../theme/gradientColors';
import type { IconSize } from '../theme/iconSizes';
import type { TextVariant } from '../theme/typography';
import { LinearGradientBackground } from './LinearGradientBackground';

export interface TagProps {
  label: string;
  color?: ColorKey | GradientColors;
  iconName?: IconName;
  iconSize?: IconSize;
  iconColor?: ColorKey;
  textColor?: ColorKey;
  textVariant?: TextVariant;
  /** Puts the icon behind the label. */
  reverse?: boolean;
  height?: number;
  opacity?: number;
  testID?: string;
}

/** A few words on a pill, over a picture. */
export function Tag(props: TagProps) {
  const {
    label,
    color = 'translucentBackdrop',
    iconName,
    reverse = false,
    testID,
    height,
    opacity,
    iconSize,
    iconColor,
    textVariant,
    textColor,
  } = props;
  const row: BoxProps = {
    flexDirection: reverse ? 'row-reverse' : 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    height,
    opacity: opacity ?? 1,
    paddingVertical: iconName ? undefined : 'tiny',
    testID,
  };
  const content = (
    <>
      {iconName ? (
        <Box paddingHorizontal="tiny">
          <VANTUIcon
            name={iconName}
            size={iconSize ?? 'l'}
            color={iconColor ?? 'contentSecondary'}
            testID={`${testID}-icon`}
          />
        </Box>
      ) : (
        <Spacer horizontal="xs" />
      )}
      <Text
        variant={textVariant ?? 'title-xs-bold'}
        color={textColor ?? 'contentSecondary'}
        numberOfLines={1}
        testID={`${testID}-label`}
      >
        {label}
      </Text>
      <Spacer horizontal="xs" />
    </>
  );
  return (
    <Box borderRadius={12} overflow="hidden" alignSelf="center">
      {isGradientColor(color) ? (
        <LinearGradientBackground gradient={{ colors: color }} {...row}>
          {content}
        </LinearGradientBackground>
      ) : (
        <Box backgroundColor={color} {...row}>
          {content}
        </Box>
      )}
    </Box>
  );
}
