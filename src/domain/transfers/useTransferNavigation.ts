/*
 * Gives a component a function that opens the right transfer screen with complete parameters. The
 * screen follows from the transfer type and a feature flag in the store, and is chosen on each
 * render; the parameters are put together only when the function is called.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { selectFeatureShowNewTransfersExperience } from '@/domain/bankingUser/bankingFeatureSelectors';
import type { TransferParams } from '@/modules/moneyMovement/routes';
import { createUuid } from '@/platform/createUuid';
import {
  isAddMoneyTransferType,
  isTransferMoneyTransferType,
  type TransferType,
} from './accounts/transferTypes';

/**
 * The key is left out so that a caller can't pass one; the type is required because the screen
 * depends on it.
 */
type TransferOptions = Omit<TransferParams, 'idempotencyKey'> & { transferType: TransferType };

/** The way into a transfer for everything but the menu that moves money. */
export function useTransferNavigation(options: TransferOptions) {
  const { navigate } = useNavigation();
  const hasNewScreens = useAppSelector(selectFeatureShowNewTransfersExperience);
  const screen = chooseScreen(options.transferType, hasNewScreens);

  const navToTransfer = () => {
    // Order matters: the options override the defaults above them, and the key comes last so that
    // nothing replaces it. Each call gets a new key, so two calls count as two transfers.
    const params = {
      fromAccountId: '',
      toAccountId: '',
      isRecurrent: false,
      ...options,
      idempotencyKey: createUuid(),
    };
    navigate('MoveMoney', { screen, params });
  };
  return { navToTransfer };
}

/**
 * Without the newer screens every type ends at `Transfer`, as does a type that belongs to neither
 * group.
 */
function chooseScreen(transferType: TransferType, hasNewScreens: boolean) {
  if (hasNewScreens && isTransferMoneyTransferType(transferType)) return 'TransferMoney';
  return hasNewScreens && isAddMoneyTransferType(transferType) ? 'AddMoney' : 'Transfer';
}
