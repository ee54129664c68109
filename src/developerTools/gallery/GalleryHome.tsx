import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ChecklistCompletedTaskModal } from '@/components/ChecklistCompletedTaskModal';
import { NAVIGATION_THEME } from '@/core/navigation/navigationTheme';
import { useAppSelector } from '@/core/store/hooks';
import { selectChecklistCompletedTask } from '@/core/store/slices/appSelectors';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import { DiscoverMore } from '@/tabs/home/cards/discoverMore/DiscoverMore';
import { HomeTasks } from '@/tabs/home/tasks/HomeTasks';
import { GalleryTarget } from './GallerySample';

const Stack = createNativeStackNavigator();

const TARGETS = [
  'AccountActivationChecklist',
  'CreditBuilderOnboarding',
  'CreditCardGRVPlusInterstitial',
  'CreditCardInAppOnboarding',
  'CrossSell',
  'CryptoStack',
  'GlobalTransfer',
  'Invest',
  'MoveMoney',
  'PayLater',
  'ReferAFriend',
  'Wireless',
];

/** What home suggests, with all its ways on. Needs a customer who is signed in. */
export const GalleryHome = () => (
  <Box height={1100}>
    <NavigationIndependentTree>
      <NavigationContainer theme={NAVIGATION_THEME}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Balance" component={Suggestions} />
          {TARGETS.map((name) => (
            <Stack.Screen key={name} name={name} component={GalleryTarget} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </Box>
);

function Suggestions() {
  const completeTask = useChecklistOptimisticCacheUpdate();
  const completedTask = useAppSelector(selectChecklistCompletedTask);
  return (
    <>
      <HomeTasks />
      <Box marginBottom="l">
        <Button variant="secondary" onPress={() => completeTask('create-savings-goal')}>
          Finish the savings goal
        </Button>
      </Box>
      <DiscoverMore />
      <ChecklistCompletedTaskModal
        visible={completedTask !== undefined}
        product="Cash"
        testID="checklist-completed-task-modal"
      />
    </>
  );
}
