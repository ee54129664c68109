import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import QRCodeDrawing from 'react-native-qrcode-svg';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import type { CircleWellSize } from 'vantu-ui/molecules/CircleWell';
import type { TextVariant } from 'vantu-ui/theme/typography';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { PradelContactAvatar } from '@/components/PradelContactAvatar';
import { templateTs1 } from '@/core/strings/templateTs1';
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
  const { value, profileImageUri, name, lastName, monogramColor, ...others } = props;
  const { qrSize, avatarSize = 'huge', testID, ...layout } = others;
  const { circleWellSize } = useDesignTheme();
  const [width, setWidth] = useState(WIDTH_UNTIL_MEASURED);
  return (
    <Box {...layout}>
      <QrWithProfileBox
        name={profileImageUri ? undefined : name}
        lastName={lastName}
        color={monogramColor}
        size={avatarSize}
        textVariant="title-xxl-bold"
        onLayout={qrSize ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        testID={testID}
      >
        <QRCodeDrawing
          value={value}
          size={qrSize ?? width}
          // Only the highest level makes up for what the middle hides.
          ecl="H"
          quietZone={10}
          logo={profileImageUri ? { uri: profileImageUri } : undefined}
          logoSize={circleWellSize[avatarSize].width}
          logoBackgroundColor="transparent"
          logoBorderRadius={16}
        />
      </QrWithProfileBox>
    </Box>
  );
}

interface QrWithProfileBoxProps extends PropsWithChildren<Pick<BoxProps, 'onLayout'>> {
  name?: string;
  lastName?: string;
  color?: string;
  size?: CircleWellSize;
  textVariant?: TextVariant;
  testID: string;
}

/** Frames a QR code and lays its owner's monogram on its middle. */
function QrWithProfileBox(props: QrWithProfileBoxProps) {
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
