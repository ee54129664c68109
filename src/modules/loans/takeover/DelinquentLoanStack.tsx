import {
  createNativeStackNavigator,
  type NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import { closeButtonHeaderWithCustomPress } from '@/core/header/closeButtonHeaders';
import { useFreeModuleOnTheSequencer } from '@/core/sequencer/turns';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DelinquentLoanLearnMore } from './DelinquentLoanLearnMore';
import { DelinquentLoanTakeoverScreen } from './DelinquentLoanTakeoverScreen';
import type { DelinquentLoanScreens } from './routes';
import { useDelinquentLoanAlertSeen } from './useDelinquentLoanAlert';
import './strings';

const Stack = createNativeStackNavigator<DelinquentLoanScreens>();

type Screen = { navigation: NativeStackNavigationProp<DelinquentLoanScreens> };

export function DelinquentLoanStack() {
  const markAsSeen = useDelinquentLoanAlertSeen();
  const free = useFreeModuleOnTheSequencer({ module: 'delinquent-loan-alert', screen: 'Balance' });
  const closeTakeover = async ({ navigation }: Screen) => {
    // Home would open the takeover anew if it came into view before the marker.
    await markAsSeen();
    free();
    if (navigation.isFocused()) navigation.goBack();
  };
  const closeLearnMore = ({ navigation }: Screen) => {
    void markAsSeen();
    navigation.goBack();
  };
  const closedBy = (close: (screen: Screen) => unknown) => (screen: Screen) => ({
    header: closeButtonHeaderWithCustomPress({ onPress: () => void close(screen) }),
  });
  return (
    <Stack.Navigator
      screenOptions={{ presentation: 'containedModal', headerTitle: templateTs1('loans') }}
    >
      <Stack.Screen
        name="DelinquentLoanTakeoverScreen"
        component={DelinquentLoanTakeoverScreen}
        options={closedBy(closeTakeover)}
      />
      <Stack.Screen
        name="DelinquentLoanLearnMore"
        component={DelinquentLoanLearnMore}
        options={closedBy(closeLearnMore)}
      />
    </Stack.Navigator>
  );
}
