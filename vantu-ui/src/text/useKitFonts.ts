import Inter_400Regular from '@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf';
import Inter_400Regular_Italic from '@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf';
import Inter_500Medium from '@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf';
import Inter_500Medium_Italic from '@expo-google-fonts/inter/500Medium_Italic/Inter_500Medium_Italic.ttf';
import Inter_700Bold from '@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf';
import Inter_700Bold_Italic from '@expo-google-fonts/inter/700Bold_Italic/Inter_700Bold_Italic.ttf';
import PlusJakartaSans_300Light from '@expo-google-fonts/plus-jakarta-sans/300Light/PlusJakartaSans_300Light.ttf';
import PlusJakartaSans_400Regular from '@expo-google-fonts/plus-jakarta-sans/400Regular/PlusJakartaSans_400Regular.ttf';
import PlusJakartaSans_700Bold from '@expo-google-fonts/plus-jakarta-sans/700Bold/PlusJakartaSans_700Bold.ttf';
import { useFonts } from 'expo-font';
import { FONT_FAMILY } from '../theme/typography';

const FACES = {
  [FONT_FAMILY.CORVEL_BOLD]: PlusJakartaSans_700Bold,
  [FONT_FAMILY.CORVEL_REGULAR]: PlusJakartaSans_400Regular,
  [FONT_FAMILY.CORVEL_THIN]: PlusJakartaSans_300Light,
  [FONT_FAMILY.INTER_BOLD]: Inter_700Bold,
  [FONT_FAMILY.INTER_BOLD_ITALIC]: Inter_700Bold_Italic,
  [FONT_FAMILY.INTER_ITALIC]: Inter_400Regular_Italic,
  [FONT_FAMILY.INTER_MEDIUM]: Inter_500Medium,
  [FONT_FAMILY.INTER_MEDIUM_ITALIC]: Inter_500Medium_Italic,
  [FONT_FAMILY.INTER_REGULAR]: Inter_400Regular,
};

/** Whether text can be drawn: the typefaces are there, or can't be had and the phone's own serves. */
export function useKitFonts(): boolean {
  const [loaded, error] = useFonts(FACES);
  return loaded || error !== null;
}
