import { useEffect, useState } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { WordmarkView } from 'vantu-ui/atoms/logos';
import { tamloMark } from 'vantu-ui/icons/wordmarks';
import { privacyOverlay } from '@/platform/privacyOverlay';

export function SplashScreen() {
  const [image] = useState(getSplashImage);

  useEffect(() => {
    if (!image) return;
    void privacyOverlay.disablePrivacyOverlay();
    return () => void privacyOverlay.enablePrivacyOverlay();
  }, [image]);

  if (!image) return <Splash />;
  return (
    <Box
      width="100%"
      height="100%"
      alignItems="center"
      justifyContent="center"
      backgroundColor="productBrandPrimary"
      testID="splash-screen"
    >
      <Image
        source={image}
        resizeMode="cover"
        style={{ width: '100%', height: '100%' }}
        testID="splash-screen-image"
      />
    </Box>
  );
}

/** Looks like the system's own splash, so that one gives way to the other unseen. */
const Splash = () => (
  <Box flex={1} alignItems="center" justifyContent="center" backgroundColor="backgroundPrimary">
    <WordmarkView mark={tamloMark} color="productBrandPrimary" height={144} />
  </Box>
);

/** The picture that greets customers on one special day. */
export function getSplashImage(): ImageSourcePropType | undefined {
  // Here without the date library, which the first screen would have to wait for.
  const today = new Date();
  const isSpecialDay =
    today.getFullYear() === 2025 && today.getMonth() === 8 && today.getDate() === 7;
  return isSpecialDay ? require('@/screens/Splash/Tamlo-splash-September-02.png') : undefined;
}
