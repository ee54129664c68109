/*
 * The real system decides here, and whatever isn't iOS counts as Android.
 */
import { Platform } from 'react-native';
import type { PlatformName } from './platformName';

export const believedPlatform: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
