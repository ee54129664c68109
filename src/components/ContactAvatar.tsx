import type { ReactNode } from 'react';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { CircleWell, type CircleWellSize } from 'vantu-ui/molecules/CircleWell';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { TextVariant } from 'vantu-ui/theme/typography';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

interface ContactAvatarProps {
  name?: string;
  lastName?: string;
  size?: CircleWellSize;
  backgroundColor?: ColorKey;
  textVariant?: TextVariant;
  textColor?: ColorKey;
  LeftTopCornerNode?: ReactNode;
  LeftBottomCornerNode?: ReactNode;
  RightTopCornerNode?: ReactNode;
  RightBottomCornerNode?: ReactNode;
}

const SYSTEM_FONT = { fontFamily: 'System' };

/** A person's monogram. Their name stands beside it, so it says nothing to screen readers. */
export function ContactAvatar(props: ContactAvatarProps) {
  const {
    size = 'default',
    backgroundColor = 'accentD',
    textVariant = 'title-s-bold',
    textColor = 'backgroundPrimary',
    name,
    lastName,
    LeftTopCornerNode,
    LeftBottomCornerNode,
    RightTopCornerNode,
    RightBottomCornerNode,
  } = props;
  const { circleWellSize } = useDesignTheme();
  const monogram = sanitizeRecipientNameForMonogram(name, lastName);
  return (
    <Box width={circleWellSize[size].width}>
      <CircleWell size={size} color={backgroundColor} aria-hidden>
        <Text
          variant={textVariant}
          color={textColor}
          style={monogram.shouldUseSystemFont && SYSTEM_FONT}
        >
          {monogram.monogramName}
        </Text>
      </CircleWell>
      <Corner left={0} top={0}>
        {LeftTopCornerNode}
      </Corner>
      <Corner left={0} bottom={0}>
        {LeftBottomCornerNode}
      </Corner>
      <Corner right={0} top={0}>
        {RightTopCornerNode}
      </Corner>
      <Corner right={0} bottom={0}>
        {RightBottomCornerNode}
      </Corner>
    </Box>
  );
}

const Corner = (props: BoxProps) =>
  props.children ? <Box position="absolute" {...props} /> : null;

/** A contact without a name goes by its number. */
const IS_NUMBER = /^[+(\d][\d\s().-]*$/;

/** The app's typeface has only Latin letters; other scripts are left to the system's. */
export function sanitizeRecipientNameForMonogram(firstName = '', lastName = '') {
  const letters = firstLatinLetter(firstName) + firstLatinLetter(lastName);
  const sign = IS_NUMBER.test(firstName) ? '#' : getFirstCharacter(firstName);
  return {
    monogramName: (letters || sign).toUpperCase(),
    shouldUseSystemFont: !letters,
  };
}

/** An accent is taken off its letter. "Đạt" and "Łukasz" begin with letters of their own. */
const firstLatinLetter = (name: string) => /[A-Za-zÀ-ɏ]/.exec(name.normalize('NFD'))?.[0] ?? '';

/** Whole, also where it takes two code units. */
const getFirstCharacter = (text: string): string => [...text][0] ?? '';
