import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { privacyOverlay } from '@/platform/privacyOverlay';
import { getSplashImage } from './getSplashImage';
import { Splash } from './Splash';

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
