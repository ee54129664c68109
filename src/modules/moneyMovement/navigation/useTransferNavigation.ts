/*
 * Gives a component a function that opens a transfer with the options it was set up with. The
 * function fills in defaults, adds a fresh key, picks the screen by transfer type and feature
 * flag, and navigates to it inside MoveMoney.
 */
import {
  type NavigationProp,
  type NavigatorScreenParams,
  useNavigation,
} from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { selectFeatureShowNewTransfersExperience } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  isAddMoneyTransferType,
  isTransferMoneyTransferType,
  type TransferType,
} from '@/modules/banking/transferAccounts/transferTypes';
import { createUuid } from '@/platform/uuid/createUuid';

type TransferOptions = {
  transferType: TransferType;
  /** Empty: nothing is chosen yet. */
  fromAccountId?: string;
  toAccountId?: string;
  isRecurrent?: boolean;
  accountSelectOptions?: { canChangeFromAccount?: boolean; canChangeToAccount?: boolean };
  isModal?: boolean;
  product?: ProductName;
  /** What the opener wants back on completion. */
  completionParams?: object;
  enableMobilePaymentRow?: boolean;
  enableExternalLinkedAccountRow?: boolean;
};

type TransferParams = TransferOptions & {
  /** Names this attempt, so that it moves money once. */
  idempotencyKey: string;
};
type TransferRoutes = {
  MoveMoney: NavigatorScreenParams<{
    TransferMoney: TransferParams;
    AddMoney: TransferParams;
    Transfer: TransferParams;
  }>;
};

/** The way into a transfer for everything but the menu that moves money. */
export function useTransferNavigation(options: TransferOptions) {
  const { navigate } = useNavigation<NavigationProp<TransferRoutes>>();
  const hasNewScreens = useAppSelector(selectFeatureShowNewTransfersExperience);

  const navToTransfer = () => {
    // The order of the spread counts: options override the defaults above them, and the key comes
    // last. It is made on each call, so opening a transfer twice gives two attempts with different
    // keys.
    const params = {
      fromAccountId: '',
      toAccountId: '',
      isRecurrent: false,
      ...options,
      idempotencyKey: createUuid(),
    };
    navigate('MoveMoney', { screen: chooseScreen(options.transferType, hasNewScreens), params });
  };
  return { navToTransfer };
}

/**
 * With the flag off every type goes to Transfer. With it on, the TransferMoney test comes first,
 * then AddMoney, and a type that fits neither still lands on Transfer.
 */
function chooseScreen(transferType: TransferType, hasNewScreens: boolean) {
  if (hasNewScreens && isTransferMoneyTransferType(transferType)) return 'TransferMoney';
  return hasNewScreens && isAddMoneyTransferType(transferType) ? 'AddMoney' : 'Transfer';
}
