import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BuilderCardConfirmInterstitialScreen } from './BuilderCardConfirmInterstitialScreen';
import { BuilderCardInterstitialScreen } from './BuilderCardInterstitialScreen';
import { BuilderCardSuccessScreen } from './BuilderCardSuccessScreen';
import type { BuilderCardRoutes } from './routes';
import './strings';

const Stack = createNativeStackNavigator<BuilderCardRoutes>();

/** Gives a checking customer the card that builds credit. */
export const BuilderCardStack = () => (
  <Stack.Navigator
    screenOptions={{
      orientation: 'portrait',
      header: closeButtonHeader,
      title: templateTs1('upgradetoBuilderCardTitle'),
    }}
  >
    <Stack.Screen name="BuilderCardInterstitial" component={BuilderCardInterstitialScreen} />
    <Stack.Screen
      name="BuilderCardConfirmInterstitial"
      component={BuilderCardConfirmInterstitialScreen}
    />
    <Stack.Screen name="BuilderCardSuccess" component={BuilderCardSuccessScreen} />
  </Stack.Navigator>
);
