import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SavePocketRoutes } from '../routes';
import { GoalIconPage } from './GoalIconPage';

interface SavePocketGoalIconScreenProps {
  route: RouteProp<SavePocketRoutes, 'SavePocketGoalIcon'>;
}

export function SavePocketGoalIconScreen({ route }: SavePocketGoalIconScreenProps) {
  const { pocketName, isModal = false } = route.params;
  const { navigate } = useNavigation<NativeStackNavigationProp<SavePocketRoutes>>();
  return (
    <GoalIconPage
      pocketName={pocketName}
      renderFooter={(goal) => (
        <Button
          color="productSavings"
          onPress={() => navigate('SavePocketGoalAmount', { ...goal, isModal })}
          analytics={['SavePocketIconContinueButton']}
          testID="goal-icon-continue"
        >
          {templateTs1('continue')}
        </Button>
      )}
    />
  );
}
