import type { ParamListBase, RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { savePocketScreens } from './savePocketScreens';

type Screen = {
  route: RouteProp<ParamListBase>;
  navigation: { navigate(name: string): void };
};

/** Opened over something else, the way to a new goal can be left at each step. */
const closeButtonOf = ({ route: { params }, navigation }: Screen) =>
  params && 'isModal' in params && params.isModal
    ? createNavigationCloseButton({ onPress: () => navigation.navigate('SavePocketExitModal') })
    : undefined;

export const SavePocketStack = createNativeStackNavigator({
  screenOptions: (screen) =>
    screenOptions({
      header: baseNavigationHeaderOptions,
      orientation: 'portrait',
      title: ' ',
      headerRight: closeButtonOf(screen),
    }),
  screens: savePocketScreens,
}).getComponent();
