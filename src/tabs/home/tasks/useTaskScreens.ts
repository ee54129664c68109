import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { hasRoute } from '@/core/navigation/hasRoute';
import type { HomeTaskRoutes } from './taskRoutes';

/** The way to the screens of one task, and whether the app has them. */
export function useTaskScreens(stack: keyof HomeTaskRoutes, screen?: string) {
  const navigation = useNavigation<NavigationProp<HomeTaskRoutes>>();
  return { hasScreens: hasRoute(navigation, stack, screen), navigate: navigation.navigate };
}
