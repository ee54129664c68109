import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { makeStack } from '@/core/navigation/makeStack';
import { AccountRecoveryExitSpeedBumpModal } from './AccountRecoveryExitSpeedBumpModal';
import { ContactCustomerServiceScreen } from './ContactCustomerServiceScreen';
import { CompleteEmailAccountRecoveryMergeScreen } from './merge/CompleteEmailAccountRecoveryMergeScreen';
import {
  ConfirmEmailAccountRecoveryMergeCreditScoreScreen,
  ConfirmEmailAccountRecoveryMergeScreen,
} from './merge/ConfirmEmailAccountRecoveryMergeScreen';
import {
  AccountRecoveryMergeTerminalScreen,
  AccountRecoveryMergeTimeoutScreen,
} from './merge/MergeEnd';
import type { AccountRecoveryRoutes } from './routes';

/** Pages that end the flow, which is left by their button. */
const END = { headerShown: false, gestureEnabled: false };

/** For people who apply for a product with the details of an account that exists already. */
export const AccountRecoveryStack = makeStack<AccountRecoveryRoutes>(
  {
    ConfirmEmailAccountRecoveryMerge: ConfirmEmailAccountRecoveryMergeScreen,
    // For the credit score's own sign-up, which doesn't look for another account yet.
    ConfirmEmailAccountRecoveryMergeCreditScore: ConfirmEmailAccountRecoveryMergeCreditScoreScreen,
    CompleteEmailAccountRecoveryMerge: CompleteEmailAccountRecoveryMergeScreen,
    AccountRecoveryMergeTerminal: { screen: AccountRecoveryMergeTerminalScreen, options: END },
    AccountRecoveryMergeTimeout: { screen: AccountRecoveryMergeTimeoutScreen, options: END },
    AccountRecoveryExitSpeedBump: {
      screen: AccountRecoveryExitSpeedBumpModal,
      options: DIALOG_PAGE,
    },
    ContactCustomerService: { screen: ContactCustomerServiceScreen, options: END },
  },
  {
    screenOptions: ({ navigation }) => ({
      headerRight: createNavigationCloseButton({
        onPress: () => navigation.navigate('AccountRecoveryExitSpeedBump'),
      }),
    }),
  },
);
