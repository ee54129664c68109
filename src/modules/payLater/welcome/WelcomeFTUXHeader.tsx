import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { useReducedMotion } from 'vantu-ui/motion/useReducedMotion';

const PICTURE = require('../../../../assets/images/posLoan/posLoanFtux/PayLaterImage.png');

const HEIGHT = 280;
const SLIDE_MS = 700;
const SLIDE = 200;
/** How far the picture reaches beyond the header, on a window as wide as the drawing was made for. */
const DRAWN_WIDTH = 390;
const RIM = { top: 80, right: 120, bottom: 8.5, left: 86.8315 };

/** The picture of the welcome page slides in from the upper left. */
export function WelcomeFTUXHeader() {
  const { width } = useThemedWindowDimensions();
  const isStill = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(isStill ? 0 : -1));
  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: 0,
      duration: isStill ? 0 : SLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    return () => slide.stop();
  }, [progress, isStill]);

  const beyond = (side: keyof typeof RIM) => (-RIM[side] * width) / DRAWN_WIDTH;
  return (
    <Box height={HEIGHT} width="100%" overflow="hidden">
      <Animated.View
        style={{
          position: 'absolute',
          top: beyond('top'),
          right: beyond('right'),
          bottom: beyond('bottom'),
          left: beyond('left'),
          opacity: Animated.add(1, progress),
          transform: [
            { translateX: Animated.multiply(progress, SLIDE) },
            { translateY: Animated.multiply(progress, SLIDE / 2) },
          ],
        }}
      >
        <ThemedImage
          source={PICTURE}
          width="100%"
          height="100%"
          resizeMode="contain"
          testID="pay-later-welcome-ftux-header-image"
        />
      </Animated.View>
    </Box>
  );
}
