/*
 * Shows the real banking screen in a navigation container of its own, inside the gallery. The
 * screens it can lead to are replaced by Target, which prints the route's name and parameters, so
 * a press can be checked without the real destination. MoveMoney with { a: 1 } reads “MoveMoney
 * {"a":1}”, and without parameters “MoveMoney undefined”.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { NAVIGATION_THEME } from '@/core/navigation/navigationTheme';
import { BankingScreen } from '@/modules/banking/screens/BankingScreen';
import { bankingScreenOptions } from '@/modules/banking/screens/bankingScreenOptions';
import type { BankingRoutes, BankingTargets } from '@/modules/banking/screens/routes';

/**
 * Joins the screen's own routes with its targets. A further target needs a Stack.Screen below as
 * well, or navigating to it finds no screen in this tree.
 */
const Stack = createNativeStackNavigator<BankingRoutes & BankingTargets>();

/** The checking account with all its ways on. Needs a customer who is signed in. */
export const GalleryBanking = () => (
  // The screen is as wide as the window.
  <Box height={1100} style={{ marginHorizontal: -16 }}>
    <NavigationIndependentTree>
      <NavigationContainer theme={NAVIGATION_THEME}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen
            name="Banking"
            component={BankingScreen}
            options={bankingScreenOptions}
            initialParams={{ initPage: 'savings' }}
          />
          <Stack.Screen name="MoveMoney" component={Target} />
          <Stack.Screen name="SavePocket" component={Target} />
          <Stack.Screen name="PaycheckAutosave" component={Target} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </Box>
);

/** Tells what was asked for. */
const Target = ({ route }: { route: { name: string; params?: object } }) => (
  <Text testID="target">{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);
