import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { SavePocketRoutes } from '../routes';
import { NewPocketNamePage } from './NewPocketNamePage';

interface SavePocketGoalNameScreenProps {
  route: RouteProp<SavePocketRoutes, 'SavePocketGoalName'>;
}

export function SavePocketGoalNameScreen({ route }: SavePocketGoalNameScreenProps) {
  const { isModal = false } = route.params ?? {};
  const { navigate } = useNavigation<NativeStackNavigationProp<SavePocketRoutes>>();
  return (
    <NewPocketNamePage
      onSubmit={(pocketName) => navigate('SavePocketGoalIcon', { pocketName, isModal })}
    />
  );
}
