import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { setStackScreens } from '@/core/navigation/stackScreens';
import { cardCheckScreens } from '@/modules/moneyMovement/navigation/cardCheckScreens';
import { linkedAccountsScreens } from '@/modules/moneyMovement/navigation/linkedAccountsScreens';
import { recurringTransferScreens } from '@/modules/moneyMovement/navigation/recurringTransferScreens';
import { transferScreenOptions } from '@/modules/moneyMovement/navigation/transferScreenOptions';
import { qrScreens } from '@/modules/vantuToVantu/navigation/qrScreens';
import { recipientScreens } from '@/modules/vantuToVantu/navigation/recipientScreens';
import { sendScreens } from '@/modules/vantuToVantu/navigation/sendScreens';

/** Every screen that moves money, by the name under which it is opened. */
const screens = {
  Transfer: {
    screen: lazyScreen(() =>
      import('@/modules/moneyMovement/transfer/TransferScreen').then(
        (module) => module.TransferScreen,
      ),
    ),
    options: transferScreenOptions('transferDefaultTransferTitle'),
  },
  TransferMoney: {
    screen: lazyScreen(() =>
      import('@/modules/moneyMovement/transferMoney/TransferMoneyScreen').then(
        (module) => module.TransferMoneyScreen,
      ),
    ),
    options: transferScreenOptions('transferMoneyScreenTitle'),
  },
  AddMoney: {
    screen: lazyScreen(() =>
      import('@/modules/moneyMovement/addMoney/AddMoneyScreen').then(
        (module) => module.AddMoneyScreen,
      ),
    ),
    options: transferScreenOptions('addMoneyScreenTitle'),
  },
  ...cardCheckScreens,
  ...recurringTransferScreens,
  ...linkedAccountsScreens,
  ...qrScreens,
  ...recipientScreens,
  ...sendScreens,
};

setStackScreens('MoveMoney', Object.keys(screens));

export const MoveMoneyStack = createNativeStackNavigator({
  screenOptions: { header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' },
  screens,
}).getComponent();
