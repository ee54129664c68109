import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CardSwitcherStackRoutes } from '@/modules/cardSwitcher/routes';
import type { CardActivationStackRoutes } from '@/modules/debitCard/activation/routes';
import type { ConfirmPermanentCardStackRoutes } from '@/modules/debitCard/permanentCard/routes';

export type NewCardRoutes = CardActivationStackRoutes &
  CardSwitcherStackRoutes &
  ConfirmPermanentCardStackRoutes;

const Stack = createNativeStackNavigator<NewCardRoutes>();

const CardActivation = lazyScreen(() =>
  import('./CardActivationStack').then((module) => module.CardActivationStack),
);

const CardSwitcher = lazyScreen(() =>
  import('@/modules/cardSwitcher/CardSwitcherStack').then((module) => module.CardSwitcherStack),
);

const ConfirmPermanentCard = lazyScreen(() =>
  import('@/modules/debitCard/permanentCard/ConfirmPermanentCardStack').then(
    (module) => module.ConfirmPermanentCardStack,
  ),
);

/** What customers do with a card before they use it every day. */
export const newCardScreens = (
  <Stack.Group screenOptions={{ animation: 'slide_from_bottom' }}>
    <Stack.Screen name="CardActivation" component={CardActivation} />
    <Stack.Screen name="CardSwitcher" component={CardSwitcher} />
    <Stack.Screen name="ConfirmPermanentCard" component={ConfirmPermanentCard} />
  </Stack.Group>
);
