import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ColorData, IconData } from '@/components/accountIcons/GoalIcon';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SavePocketRoutes } from '../routes';
import { GoalIconPicker } from './GoalIconPicker';
import { GoalPreview } from './GoalPreview';
import './strings';

interface SavePocketGoalIconScreenProps {
  route: RouteProp<SavePocketRoutes, 'SavePocketGoalIcon'>;
}

/** Gives the goal that is being made a picture. */
export function SavePocketGoalIconScreen({ route }: SavePocketGoalIconScreenProps) {
  const { pocketName, isModal = false } = route.params;
  const { navigate } = useNavigation<NativeStackNavigationProp<SavePocketRoutes>>();
  const [pocketIcon, setPocketIcon] = useState(0);
  const [pocketColor, setPocketColor] = useState(0);
  const goal = { pocketName, pocketIcon, pocketColor };
  return (
    <QuestionPage
      title={templateTs1('createSaveGoalIconHeader')}
      footer={
        <Button
          color="productSavings"
          onPress={() => navigate('SavePocketGoalAmount', { ...goal, isModal })}
          analytics={['SavePocketIconContinueButton']}
          testID="goal-icon-continue"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="goal-icon-screen"
    >
      <GoalPreview {...goal} />
      <GoalIconPicker
        iconData={IconData}
        colorData={ColorData}
        selectedIcon={pocketIcon}
        selectedColor={pocketColor}
        onSelectIcon={setPocketIcon}
        onSelectColor={setPocketColor}
        testID="goal-icon-picker"
      />
    </QuestionPage>
  );
}
