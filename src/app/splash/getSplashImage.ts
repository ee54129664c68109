import type { ImageSourcePropType } from 'react-native';

/** The picture that greets customers on one special day. */
export function getSplashImage(): ImageSourcePropType | undefined {
  // Here without the date library, which the first screen would have to wait for.
  const today = new Date();
  const isSpecialDay =
    today.getFullYear() === 2025 && today.getMonth() === 8 && today.getDate() === 7;
  return isSpecialDay ? require('@/screens/Splash/Tamlo-splash-September-02.png') : undefined;
}
