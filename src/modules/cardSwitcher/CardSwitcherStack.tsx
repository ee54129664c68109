import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { CloseButton } from '@/core/header/headerButtons';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/products/productStrings';
import '@/domain/banking/pockets/strings';
import { CardSwitcherInterstitial } from './CardSwitcherInterstitial';
import { CreditCardKnot, DebitCardKnot } from './knotScreens';
import { leaveCardSwitcher } from './leaveCardSwitcher';
import type { CardSwitcherRoutes } from './routes';
import './strings';

const Stack = createNativeStackNavigator<CardSwitcherRoutes>();

export const CardSwitcherStack = () => (
  <Stack.Navigator
    screenOptions={{ header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' }}
  >
    <Stack.Screen
      name="CardSwitcherInterstitial"
      component={CardSwitcherInterstitial}
      options={interstitialOptions}
    />
    <Stack.Screen name="Knot" component={DebitCardKnot} />
    <Stack.Screen name="CreditCardKnot" component={CreditCardKnot} />
  </Stack.Navigator>
);

type InterstitialProps = NativeStackScreenProps<CardSwitcherRoutes, 'CardSwitcherInterstitial'>;

function interstitialOptions({ navigation, route }: InterstitialProps) {
  const { isCardActivationFlow = false, entryPoint } = route.params ?? {};
  return screenOptions({
    isInterstitial: true,
    headerBackVisible: false,
    title: templateTs1(entryPoint === 'credit_card' ? 'creditCard' : 'vantuCashSingle'),
    headerRight: () => (
      <CloseButton
        analytics={['CardSwitcherInterstitial']}
        onPress={() => leaveCardSwitcher(navigation, isCardActivationFlow)}
      />
    ),
  });
}
