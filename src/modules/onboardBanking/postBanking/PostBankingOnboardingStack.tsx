import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { CloseButton } from '@/core/header/headerButtons';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import '@/core/products/productStrings';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ATTPromptScreen, DirectDepositInterstitialCrossSellScreen } from './screens';
import { pageAfter } from './sequence';
import { useNavigatePostBankingOnboarding } from './useNavigatePostBankingOnboarding';

const Stack = createNativeStackNavigator();

const PAGE = {
  headerShown: true,
  header: baseNavigationHeaderOptions,
  headerBackVisible: false,
  orientation: 'portrait',
  animation: 'slide_from_right',
} as const;

/** What a new customer is shown between opening the account and the app. */
export const PostBankingOnboardingStack = ({ MoveMoney }: { MoveMoney: ComponentType }) => (
  <Stack.Navigator initialRouteName={pageAfter('Initial')} screenOptions={{ headerShown: false }}>
    <Stack.Group screenOptions={PAGE}>
      <Stack.Screen
        name="DirectDepositInterstitialCrossSell"
        component={DirectDepositInterstitialCrossSellScreen}
        options={screenOptions({
          isInterstitial: true,
          title: templateTs1('cashCapitalized'),
          headerRight: () => <CloseDirectDeposit />,
        })}
      />
      <Stack.Screen
        name="ATTPromptScreen"
        component={ATTPromptScreen}
        options={screenOptions({ isInterstitial: true, title: ' ' })}
      />
    </Stack.Group>
    <Stack.Screen
      name="MoveMoney"
      component={MoveMoney}
      options={{ animation: 'slide_from_bottom' }}
    />
  </Stack.Navigator>
);

/** Nothing lies below the page, so it is closed by going on. */
const CloseDirectDeposit = () => (
  <CloseButton
    analytics={['DirectDepositInterstitialCrossSellX']}
    onPress={useNavigatePostBankingOnboarding('DirectDepositInterstitialCrossSell')}
  />
);
