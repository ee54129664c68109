import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectAllPocketNames } from '@/domain/banking/pockets/pocketSelectors';
import type { SavePocketRoutes } from '../routes';
import { PocketNamePage } from './PocketNamePage';
import './strings';

interface SavePocketGoalNameScreenProps {
  route: RouteProp<SavePocketRoutes, 'SavePocketGoalName'>;
}

/** Begins a savings goal with its name. */
export function SavePocketGoalNameScreen({ route }: SavePocketGoalNameScreenProps) {
  const { isModal = false } = route.params ?? {};
  const { navigate } = useNavigation<NativeStackNavigationProp<SavePocketRoutes>>();
  const userId = useAppSelector(selectUserId);
  // A goal may have been made on another device, or by a try whose reply got lost.
  useGetBankingPocketsQuery({ userId }, { refetchOnMountOrArgChange: true });
  return (
    <PocketNamePage
      title={templateTs1('createSaveGoalHeader')}
      subtitle={templateTs1('createSaveGoalSubheader')}
      takenNames={useAppSelector(selectAllPocketNames(userId))}
      buttonAnalytics={['CreateNewPocketName']}
      onSubmit={(pocketName) => navigate('SavePocketGoalIcon', { pocketName, isModal })}
      testID="goal-name"
    />
  );
}
