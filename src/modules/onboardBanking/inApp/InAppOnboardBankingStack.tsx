import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { InAppOnboardBankingRoutes } from '../routes';
import { useBankingHeaders } from '../useBankingHeaders';
import { screens } from './screens';
import { canGoBack, getExitModalLabels } from './stack/headerRules';
import { ProgressTitle } from './stack/ProgressTitle';
import { useInAppExitOnboarding } from './stack/useInAppExitOnboarding';
import { TEST_IDS } from './testIds';

const Stack = createNativeStackNavigator<InAppOnboardBankingRoutes>();

/** Opening a checking account, for a customer of another product. */
export function InAppOnboardBankingStack() {
  const headers = useBankingHeaders({
    exit: useInAppExitOnboarding(),
    canGoBack,
    ProgressTitle,
    getExitModalLabels,
    analytics: {
      close: ['InAppOnboardBankingExitButton'],
      confirm: ['InAppOnboardBankingExitButtonConfirm'],
      cancel: ['InAppOnboardBankingExitButtonCancel'],
    },
    exitTestID: TEST_IDS.EXIT_MODAL,
  });
  return (
    <Stack.Navigator screenOptions={{ orientation: 'portrait' }}>
      {Object.entries(screens).map(([name, { component, header }]) => (
        <Stack.Screen
          key={name}
          name={name as keyof InAppOnboardBankingRoutes}
          component={component}
          options={{ header: headers[header], headerShown: header !== 'own' }}
        />
      ))}
    </Stack.Navigator>
  );
}
