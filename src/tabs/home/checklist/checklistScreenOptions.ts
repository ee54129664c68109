import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import type { ActivationChecklistRoutes } from './routes';

type Screen = { route: RouteProp<ActivationChecklistRoutes, 'AccountActivationChecklist'> };

export const checklistScreenOptions = ({ route }: Screen): NativeStackNavigationOptions =>
  route.params.isModal === false
    ? { headerShown: true, title: ' ', header: baseNavigationHeaderOptions }
    : { headerShown: true, header: closeButtonHeader, animation: 'slide_from_bottom' };
