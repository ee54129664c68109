/*
 * Runs the life of one wallet: it asks once whether the wallet can pay, then starts payments on
 * demand and keeps the loading state and last error. The wallet object supplies the platform test
 * and the two calls, so nothing here depends on which wallet it is. An unavailable feature turns
 * canPay to false, and it stays false for as long as the component is mounted.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import type { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { standInUrl } from '@/core/settings/environment';
import { useAppSelector } from '@/core/store/hooks';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { selectFeatureBankingDownStateAvailabilityEnabled } from '@/domain/bankingUser/bankingFeatureSelectors';
import type { WalletPayment } from '@/platform/deviceWallet/walletPayment';

export type DeviceWallet<Params> = {
  name: string;
  feature: 'DEBIT_AFT_APPLE_PAY' | 'DEBIT_AFT_GOOGLE_PAY';
  logger: EnhancedLogger;
  isOnThisPlatform: () => boolean;
  canPay: (standInAddress?: string) => Promise<boolean>;
  pay: (params: Params, standInAddress?: string) => Promise<WalletPayment>;
  /** What is logged when the payment didn't happen. */
  payFailure: string;
};

/** What both wallets have in common. Nothing here throws: the last failure stands in `error`. */
export function useDeviceWallet<Params>(wallet: DeviceWallet<Params>) {
  const hasDownState = useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled);
  const { flags } = useBankingFeaturesAvailability({ skip: !hasDownState });
  const isAvailable = isBankingFeatureAvailable(flags[wallet.feature]);
  // Undefined means that no answer has come yet, which is different from a no.
  const [canPay, setCanPay] = useState<boolean>();
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState<string>();
  const hasAsked = useRef(false);
  const standInAddress = standInUrl(STAND_IN_PATHS.DEVICE_WALLET);

  function record(message: string, failure: unknown) {
    wallet.logger.error(message, { error: failure });
    // An Error with a message shows that message; anything else, or an empty message, falls back
    // to the general one.
    setError((failure instanceof Error && failure.message) || message);
  }

  // As an effect event it sees the current canPay and wallet without being a dependency, so the
  // effect runs again only when availability changes.
  const ask = useEffectEvent(async () => {
    if (hasAsked.current || canPay !== undefined || !wallet.isOnThisPlatform()) return;
    // Set before the wait, so that a second run can't ask again while the first is still open.
    hasAsked.current = true;
    const answer = await wallet.canPay(standInAddress).catch((failure) => {
      record(`Unable to check ${wallet.name} capability`, failure);
      return false;
    });
    // The feature may have gone out of service meanwhile.
    setCanPay((known) => known ?? answer);
  });
  useEffect(() => {
    if (isAvailable) void ask();
    else setCanPay(false);
  }, [isAvailable]);

  /** Gives nothing when the payment didn't happen. */
  async function pay(params: Params): Promise<WalletPayment | undefined> {
    if (!wallet.isOnThisPlatform()) {
      wallet.logger.debug(`${wallet.name} is not supported on this platform`);
      return undefined;
    }
    // Nothing is started here, so isLoading and error stay as they were.
    if (!isAvailable) return undefined;
    setIsLoading(true);
    setError(undefined);
    try {
      // The await matters: without it a rejection would slip past the catch, and isLoading would
      // end before the payment does.
      return await wallet.pay(params, standInAddress);
    } catch (failure) {
      record(wallet.payFailure, failure);
      return undefined;
    } finally {
      setIsLoading(false);
    }
  }

  return { canPay, pay, isLoading, error };
}
