/*
 * Runs the real Plaid screen inside a gallery sample, with a small start screen that lists the
 * linked accounts. The sample has a navigation container of its own; NavigationIndependentTree
 * permits that inside the app's container and keeps the two navigation states apart. From the
 * start screen the customer can link a new account, or confirm one that waits for its deposits.
 */
import {
  NavigationContainer,
  NavigationIndependentTree,
  useNavigation,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { NAVIGATION_THEME } from '@/core/navigation/navigationTheme';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingLinkedAccountsQuery } from '@/modules/banking/linkedAccounts/bankingLinkedAccountsApi';
import { PlaidScreen } from '@/modules/banking/linkedAccounts/PlaidScreen';
import type { BankLinkingRoutes } from '@/modules/banking/linkedAccounts/routes';

/**
 * Start exists in this sample alone, so it is added to the real routes here and not in their own
 * type.
 */
const Stack = createNativeStackNavigator<BankLinkingRoutes & { Start: undefined }>();
const LINK = 'Link a bank account';
const VERIFY = 'Confirm the small deposits';

/** Needs a customer who is signed in. */
export const GalleryBankLinking = () => (
  <Box height={700}>
    <NavigationIndependentTree>
      <NavigationContainer theme={NAVIGATION_THEME}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Start" component={LinkedAccounts} />
          <Stack.Screen name="Plaid" component={PlaidScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </Box>
);

/**
 * Rendered as a screen of the inner stack, so useNavigation finds that stack and “Plaid” opens
 * within the sample.
 */
function LinkedAccounts() {
  const { navigate } = useNavigation();
  const userId = useAppSelector(selectUserId);
  // The empty default covers loading and failure alike: the link button is there in both cases,
  // with no accounts below it. An account in the state SAME_DAY_MICRO_DEPOSIT_PENDING also gets a
  // button that passes its id along with VERIFY; LINK needs no id.
  const { data = [] } = useGetBankingLinkedAccountsQuery({ userId, nameWithoutLastFour: true });
  return (
    <Box gap="m">
      <Button onPress={() => navigate('Plaid', { action: 'LINK' })} testID="link">
        {LINK}
      </Button>
      {data.map(({ linked_account_id: linkedAccountId, display_name, status }) => (
        <Box key={linkedAccountId} testID="linked-account">
          <Text>{`${display_name}: ${status}`}</Text>
          {status === 'SAME_DAY_MICRO_DEPOSIT_PENDING' ? (
            <Button
              onPress={() => navigate('Plaid', { action: 'VERIFY', linkedAccountId })}
              testID="verify"
            >
              {VERIFY}
            </Button>
          ) : null}
        </Box>
      ))}
    </Box>
  );
}
