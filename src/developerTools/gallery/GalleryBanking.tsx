import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { NAVIGATION_THEME } from '@/core/navigation/navigationTheme';
import { BankingScreen } from '@/modules/banking/BankingScreen';
import { bankingScreenOptions } from '@/modules/banking/bankingScreenOptions';
import type { BankingRoutes } from '@/modules/banking/routes';
import { GalleryTarget } from './GallerySample';

const Stack = createNativeStackNavigator<
  BankingRoutes & { MoveMoney: undefined; SavePocket: undefined; PaycheckAutosave: undefined }
>();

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
          <Stack.Screen name="MoveMoney" component={GalleryTarget} />
          <Stack.Screen name="SavePocket" component={GalleryTarget} />
          <Stack.Screen name="PaycheckAutosave" component={GalleryTarget} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </Box>
);
