import PlusJakartaSans_700Bold from '@expo-google-fonts/plus-jakarta-sans/700Bold/PlusJakartaSans_700Bold.ttf';
import { FONT_FAMILY } from './fontFamily';

/** Font files by family, for text on a drawing canvas. */
export type FontMap = Readonly<Record<string, readonly number[]>>;

export const fontMap: FontMap = { [FONT_FAMILY.CORVEL_BOLD]: [PlusJakartaSans_700Bold] };
