/*
 * Asks for the new goal's name and carries it to the icon screen as a route parameter; no goal is
 * made at this step.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { SavePocketRoutes } from '../routes';
import { NewPocketNamePage } from './NewPocketNamePage';

interface CreateSavePocketScreenProps {
  route: RouteProp<SavePocketRoutes, 'CreateSavePocket'>;
}

export function CreateSavePocketScreen({ route }: CreateSavePocketScreenProps) {
  // The route may be opened without params, which counts as not modal. The flag has no effect here
  // and is just passed along.
  const { isModal = false } = route.params ?? {};
  const { navigate } = useNavigation<NativeStackNavigationProp<SavePocketRoutes>>();
  return (
    <NewPocketNamePage
      onSubmit={(pocketName) => navigate('CreateSavePocketIcon', { pocketName, isModal })}
    />
  );
}
