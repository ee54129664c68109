import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { afterFirstScreen } from '@/core/navigation/firstScreen';

const HERO_HEIGHT = 355;
const STILL_SHARE = 0.7;
const FADE_MS = 300;

/** The picture of the welcome page, which comes once the page can be used. */
export function WelcomeAnimatedCard({ isFrontDoorV3Enabled }: { isFrontDoorV3Enabled: boolean }) {
  const { width } = useWindowDimensions();
  const [isPageUsable, setIsPageUsable] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const opacity = useGlide(isLoaded ? 1 : 0, { durationMs: FADE_MS });
  useEffect(() => void afterFirstScreen().then(() => setIsPageUsable(true)), []);
  if (!isPageUsable) return null;

  const picture = isFrontDoorV3Enabled
    ? {
        source: require('../../../../assets/images/welcome/hero.webp'),
        size: { width, height: HERO_HEIGHT },
      }
    : {
        source: require('../../../../assets/images/welcome/WelcomeAnimationStill.webp'),
        size: { width: width * STILL_SHARE, height: '100%' as const },
      };
  return (
    <Animated.Image
      source={picture.source}
      resizeMode="contain"
      style={[picture.size, { opacity }]}
      onLoad={() => setIsLoaded(true)}
      aria-hidden
    />
  );
}
