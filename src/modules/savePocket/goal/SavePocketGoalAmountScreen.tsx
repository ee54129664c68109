import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SavePocketRoutes } from '../routes';
import { GoalAmountPage } from './GoalAmountPage';
import './strings';

interface SavePocketGoalAmountScreenProps {
  route: RouteProp<SavePocketRoutes, 'SavePocketGoalAmount'>;
}

/** Asks how much the goal that is being made shall hold in the end. */
export function SavePocketGoalAmountScreen({ route: { params } }: SavePocketGoalAmountScreenProps) {
  const { navigate } = useNavigation<NativeStackNavigationProp<SavePocketRoutes>>();
  return (
    <GoalAmountPage
      title={templateTs1('savePocketGoalAmountHeader')}
      subtitle={templateTs1('savePocketGoalAmountSubheader', { name: params.pocketName })}
      buttonAnalytics={['SavePocketGoalAmountContinueButton']}
      onSubmit={(goalAmount) => navigate('SavePocketGoalTransfer', { ...params, goalAmount })}
      testID="goal-amount"
    />
  );
}
