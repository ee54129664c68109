import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptionsWithCloseButton } from '@/core/header/closeButtonHeaders';
import { CardSwitcherStack } from '@/modules/cardSwitcher/CardSwitcherStack';
import { cardActivationScreens } from '@/modules/debitCard/activation/screens';

/** Gets a new card to work, and offers it to merchants at once. */
export const CardActivationStack = createNativeStackNavigator({
  screenOptions: {
    header: baseNavigationHeaderOptionsWithCloseButton,
    orientation: 'portrait',
    title: ' ',
  },
  screens: {
    ...cardActivationScreens,
    CardSwitcher: { screen: CardSwitcherStack, options: { headerShown: false } },
  },
}).getComponent();
