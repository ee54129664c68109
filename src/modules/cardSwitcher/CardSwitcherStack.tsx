import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { CloseButton } from '@/core/header/headerButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/products/productStrings';
import '@/domain/banking/pockets/strings';
import { CardSwitcherInterstitial } from './CardSwitcherInterstitial';
import { CreditCardKnot, DebitCardKnot } from './knotScreens';
import { leaveCardSwitcher } from './leaveCardSwitcher';
import type { CardSwitcherRoutes } from './routes';
import './strings';

export const CardSwitcherStack = makeStack<CardSwitcherRoutes>({
  CardSwitcherInterstitial: { screen: CardSwitcherInterstitial, options: interstitialOptions },
  Knot: DebitCardKnot,
  CreditCardKnot,
});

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
