/*
 * Asks the phone's wallet about one card and hands its status back unchanged. On the web it
 * answers UNSUPPORTED_DEVICE without asking.
 */
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { standInUrl } from '@/core/settings/environment';
import type {
  CardNativeWalletStatus,
  CardWalletStatusRequest,
} from '@/platform/deviceWallet/cardWallet';
import { getCardWalletStatus } from '@/platform/deviceWallet/getCardWalletStatus';
import { isAndroid, isWeb } from '@/platform/os';

const logger = baseLogger.extend('Linking');

/** Whether a card is in the phone's wallet, or could be. */
export async function getCardNativeWalletStatus(
  request: CardWalletStatusRequest,
): Promise<CardNativeWalletStatus> {
  if (isWeb()) return 'UNSUPPORTED_DEVICE';
  const { status, hardwareId } = await getCardWalletStatus(
    request,
    standInUrl(STAND_IN_PATHS.DEVICE_WALLET),
  );
  // The log says whether a hardware ID came back, as 'true' or 'none', and leaves the ID itself
  // out.
  if (isAndroid() && status === 'CARD_DOESNT_EXIST') {
    logger.info(`Google Pay user hardware ID: ${hardwareId ? 'true' : 'none'}`);
  }
  return status;
}
