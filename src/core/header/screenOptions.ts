import type {
  NativeStackHeaderProps,
  NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { StyleProp, ViewStyle } from 'react-native';
import type { NavigationHeaderProps } from 'vantu-ui/organisms/header/NavigationHeader';

/** The options of a stack's screen, with those that only our headers know. */
export type ScreenOptions = NativeStackNavigationOptions &
  Pick<NavigationHeaderProps, 'isInterstitial' | 'headerTestID'> & {
    subtitle?: unknown;
    /** What the back control of a second-level header says. */
    customBackTitle?: unknown;
    animatedStyle?: StyleProp<ViewStyle>;
  };

/** Lets a screen set the options that only our headers know. */
export const screenOptions = (options: ScreenOptions): NativeStackNavigationOptions => options;

export type HeaderRendererProps = Pick<NativeStackHeaderProps, 'navigation' | 'route' | 'back'> & {
  options: ScreenOptions;
};
