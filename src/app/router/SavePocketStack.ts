import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { makeStack } from '@/core/navigation/makeStack';
import { goalTransferScreens } from '@/modules/moneyMovement/goalTransfer/screens';
import type { SavePocketRoutes } from '@/modules/savePocket/routes';
import { savePocketScreens } from '@/modules/savePocket/screens';

/** All about one savings pocket or goal; the money gets there by the screens that move money. */
export const SavePocketStack = makeStack<SavePocketRoutes>(
  { ...savePocketScreens, ...goalTransferScreens },
  {
    // Opened over something else, the way to a new goal can be left at each step.
    screenOptions: ({ route: { params }, navigation }) => ({
      headerRight:
        params && 'isModal' in params && params.isModal
          ? createNavigationCloseButton({
              onPress: () => navigation.navigate('SavePocketExitModal'),
            })
          : undefined,
    }),
  },
);
