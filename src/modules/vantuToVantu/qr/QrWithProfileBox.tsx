/*
 * Wraps the drawn code, passed as children, in a rounded and clipped box and covers it with a
 * centred layer of the same size. That layer is a single labelled image to screen readers, so the
 * initials on it aren't read out by themselves. The outer box takes onLayout, so a caller measures
 * the whole frame.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import type { CircleWellSize } from 'vantu-ui/molecules/CircleWell';
import type { TextVariant } from 'vantu-ui/theme/typography';
import { PradelContactAvatar } from '@/core/contacts/PradelContactAvatar';
import { templateTs1 } from '@/core/strings/templateTs1';
import './labelStrings';

interface QrWithProfileBoxProps extends PropsWithChildren<Pick<BoxProps, 'onLayout'>> {
  name?: string;
  lastName?: string;
  color?: string;
  size?: CircleWellSize;
  textVariant?: TextVariant;
  testID: string;
}

/** Frames a QR code and lays its owner's monogram on its middle. */
export function QrWithProfileBox(props: QrWithProfileBoxProps) {
  // What is left in avatar is lastName, color, size and textVariant. Without a name or a color the
  // code is shown bare, with its label kept.
  const { onLayout, children, name, testID, ...avatar } = props;
  return (
    <Box alignItems="center" onLayout={onLayout} testID={testID}>
      <Box borderRadius={16} overflow="hidden">
        {children}
        <Box
          accessible
          role="img"
          aria-label={templateTs1('vantuToVantuQRCodeLabel')}
          style={StyleSheet.absoluteFill}
          alignItems="center"
          justifyContent="center"
        >
          {name && avatar.color ? (
            <PradelContactAvatar {...avatar} name={name} testID={`${testID}-avatar`} />
          ) : null}
        </Box>
      </Box>
    </Box>
  );
}
