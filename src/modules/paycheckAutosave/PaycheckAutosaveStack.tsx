import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/banking/pockets/strings';
import { PaycheckAutosaveAmountScreen } from './PaycheckAutosaveAmountScreen';
import { PaycheckAutosaveExitModal } from './PaycheckAutosaveExitModal';
import { PaycheckAutosaveReviewScreen } from './PaycheckAutosaveReviewScreen';
import { PaycheckAutosaveScreen } from './PaycheckAutosaveScreen';
import type { PaycheckAutosaveRoutes } from './routes';

const Stack = createNativeStackNavigator<PaycheckAutosaveRoutes>();

/** Has a part of each paycheck put aside. */
export const PaycheckAutosaveStack = () => (
  <Stack.Navigator screenOptions={{ header: baseNavigationHeaderOptions, title: ' ' }}>
    <Stack.Screen
      name="PaycheckAutosaveLanding"
      component={PaycheckAutosaveScreen}
      options={({ navigation }) =>
        screenOptions({
          title: templateTs1('vantuCashSingle'),
          headerBackVisible: false,
          isInterstitial: true,
          headerRight: createNavigationCloseButton({
            navigation,
            navigationAction: 'go-back',
            analytics: ['PaycheckAutosaveClose'],
          }),
        })
      }
    />
    <Stack.Screen name="PaycheckAutosaveAmount" component={PaycheckAutosaveAmountScreen} />
    <Stack.Screen name="PaycheckAutosaveReview" component={PaycheckAutosaveReviewScreen} />
    <Stack.Screen
      name="PaycheckAutosaveExitModal"
      component={PaycheckAutosaveExitModal}
      options={{ headerShown: false, animation: 'fade', presentation: 'containedTransparentModal' }}
    />
  </Stack.Navigator>
);
