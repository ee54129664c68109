import { NativeModules } from 'react-native';
import { inTime } from '@/platform/inTime';
import { isIOS } from '@/platform/os';
import {
  askPlayedWallet,
  type CardWalletStatusReply,
  type CardWalletStatusRequest,
} from './cardWallet';

type WalletModule = {
  getCardWalletStatus(request: CardWalletStatusRequest): Promise<CardWalletStatusReply>;
};

/** Only some builds have it. */
const findModule = (): WalletModule | undefined =>
  isIOS() ? NativeModules.AddToWalletViewManager : NativeModules.DigitalWalletModule;

/** Asks the phone whether a card is in its wallet. */
export const getCardWalletStatus = async (
  request: CardWalletStatusRequest,
  standInAddress?: string,
) => inTime(findModule()?.getCardWalletStatus(request) ?? askPlayedWallet(request, standInAddress));
