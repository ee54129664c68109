import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** The installed version: major.minor.patch, possibly with more after it. */
export const getAppVersionNumber = (): string =>
  nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
