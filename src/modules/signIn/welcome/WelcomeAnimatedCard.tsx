import { useState } from 'react';
import { Animated } from 'react-native';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { isFirstPageShown } from '@/platform/firstPage';

const HERO_HEIGHT = 355;
const FADE_MS = 300;

/** The picture of the welcome page. */
export function WelcomeAnimatedCard({ isFrontDoorV3Enabled }: { isFrontDoorV3Enabled: boolean }) {
  // The page that brought it already isn't followed by the same picture fading in.
  const [isLoaded, setIsLoaded] = useState(isFirstPageShown);
  const opacity = useGlide(isLoaded ? 1 : 0, { durationMs: FADE_MS });
  const picture = isFrontDoorV3Enabled
    ? {
        source: require('../../../../assets/images/welcome/hero.webp'),
        size: { width: '100%', height: HERO_HEIGHT } as const,
      }
    : {
        source: require('../../../../assets/images/welcome/WelcomeAnimationStill.webp'),
        size: { width: '70%', height: '100%' } as const,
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
