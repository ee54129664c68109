import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack } from '@/core/navigation/makeStack';
import { billPayScreens } from '@/modules/billPay/screens';
import { cashAtRegisterScreens } from '@/modules/cashAtRegister/screens';
import { checkDepositScreens } from '@/modules/checkDeposit/screens';
import { fennixScreens } from '@/modules/crewline/fennix/screens';
import { directDepositScreens } from '@/modules/directDeposit/screens';
import { mailACheckScreens } from '@/modules/mailACheck/screens';
import type { MoveMoneyRoutes } from '@/modules/moneyMovement/routes';
import {
  cardCheckScreens,
  linkedAccountsScreens,
  recurringTransferScreens,
  transferScreenOptions,
} from '@/modules/moneyMovement/screens';
import { getPlusScreens } from '@/modules/plus/screens';
import { qrScreens, recipientScreens, sendScreens } from '@/modules/vantuToVantu/screens';

const TransferMoneyScreen = lazyScreen(
  () => import('@/modules/moneyMovement/transferMoney/TransferMoneyScreen'),
  'TransferMoneyScreen',
);

const AddMoneyScreen = lazyScreen(
  () => import('@/modules/moneyMovement/addMoney/AddMoneyScreen'),
  'AddMoneyScreen',
);

/** What most customers move money with. */
export const mostUsedMoneyScreens = [TransferMoneyScreen, AddMoneyScreen];

/** Every screen that moves money, by the name under which it is opened. */
export const MoveMoneyStack = makeStack<MoveMoneyRoutes>({
  Transfer: {
    screen: lazyScreen(
      () => import('@/modules/moneyMovement/transfer/TransferScreen'),
      'TransferScreen',
    ),
    options: transferScreenOptions('transferDefaultTransferTitle'),
  },
  TransferMoney: {
    screen: TransferMoneyScreen,
    options: transferScreenOptions('transferMoneyScreenTitle'),
  },
  AddMoney: {
    screen: AddMoneyScreen,
    options: transferScreenOptions('addMoneyScreenTitle'),
  },
  ...cardCheckScreens,
  ...recurringTransferScreens,
  ...linkedAccountsScreens,
  ...qrScreens,
  ...recipientScreens,
  ...sendScreens,
  ...billPayScreens,
  ...cashAtRegisterScreens,
  ...checkDepositScreens,
  ...directDepositScreens,
  ...fennixScreens,
  ...getPlusScreens,
  ...mailACheckScreens,
});
