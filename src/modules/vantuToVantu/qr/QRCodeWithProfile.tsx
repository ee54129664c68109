import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Picture } from 'vantu-ui/atoms/Picture';
import type { CircleWellSize } from 'vantu-ui/molecules/CircleWell';
import type { TextVariant } from 'vantu-ui/theme/typography';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { PradelContactAvatar } from '@/components/PradelContactAvatar';
import { templateTs1 } from '@/core/strings/templateTs1';
import { QRCode } from '@/platform/QRCode';
import '../strings';

export interface QRCodeWithProfileProps extends BoxProps {
  value: string;
  /** Stands in the place of the monogram. */
  profileImageUri?: string;
  name?: string;
  lastName?: string;
  monogramColor?: string;
  /** Without it the code is as wide as there is room. */
  qrSize?: number;
  avatarSize?: CircleWellSize;
  testID: string;
}

const WIDTH_UNTIL_MEASURED = 334;

/** A QR code that shows whose it is. */
export function QRCodeWithProfile(props: QRCodeWithProfileProps) {
  const {
    value,
    profileImageUri,
    name,
    lastName,
    monogramColor,
    qrSize,
    avatarSize = 'huge',
    testID,
    ...layout
  } = props;
  const [width, setWidth] = useState(WIDTH_UNTIL_MEASURED);
  return (
    <Box {...layout}>
      <QrWithProfileBox
        profileImageUri={profileImageUri}
        name={name}
        lastName={lastName}
        color={monogramColor}
        size={avatarSize}
        textVariant="title-xxl-bold"
        onLayout={qrSize ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        testID={testID}
      >
        <QRCode value={value} size={qrSize ?? width} quietZone={10} />
      </QrWithProfileBox>
    </Box>
  );
}

interface QrWithProfileBoxProps extends PropsWithChildren<Pick<BoxProps, 'onLayout'>> {
  profileImageUri?: string;
  name?: string;
  lastName?: string;
  color?: string;
  size: CircleWellSize;
  textVariant?: TextVariant;
  testID: string;
}

/** Frames a QR code and lays its owner's picture or monogram on its middle. */
function QrWithProfileBox(props: QrWithProfileBoxProps) {
  const { onLayout, children, profileImageUri, name, testID, ...avatar } = props;
  const { circleWellSize } = useDesignTheme();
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
          {profileImageUri ? (
            <Picture
              source={{ uri: profileImageUri }}
              style={{ ...circleWellSize[avatar.size], borderRadius: 16 }}
            />
          ) : name && avatar.color ? (
            <PradelContactAvatar {...avatar} name={name} testID={`${testID}-avatar`} />
          ) : null}
        </Box>
      </Box>
    </Box>
  );
}
