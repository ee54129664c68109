import { selectCryptoEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsCryptoUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectProfileUserAddressState } from '@/core/profile/profileAddressSelectors';
import { selectIsTamloUserOverEighteen } from '@/core/profile/selectIsTamloUserOverEighteen';
import { config } from '@/core/settings/config';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectIsBankingCompleteUser } from '@/domain/bankingUser/bankingUserSelectors';

const logger = baseLogger.extend('Crypto Promo Not Interested Control');

export const useCryptoAccountId = () => useAppSelector(selectCryptoEnrollmentId);

export const isCryptoFeatureEnabled = (): boolean => config.CRYPTO_ENABLED === 'true';

export const useCanUserViewCrypto = () => useBooleanFlag('user-can-view-crypto-v2');

export function useCryptoProductEnabled(): boolean {
  const isCryptoUser = useAppSelector(selectIsCryptoUser);
  const canView = useCanUserViewCrypto();
  return isCryptoUser && isCryptoFeatureEnabled() && canView === true;
}

type Customer = {
  hasCrypto: boolean;
  isBankingComplete: boolean;
  isAdult: boolean;
  isCryptoOn: boolean;
  livesWhereCryptoIsOffered: boolean;
};

export const mayBeOfferedCrypto = (customer: Customer): boolean =>
  customer.isCryptoOn &&
  customer.isBankingComplete &&
  customer.isAdult &&
  customer.livesWhereCryptoIsOffered &&
  !customer.hasCrypto;

/** Whoever declined it still finds it among the products, but it isn't put before them again. */
export const mayBePromotedCrypto = (customer: Customer & { hasDeclinedCrypto: boolean }): boolean =>
  mayBeOfferedCrypto(customer) && !customer.hasDeclinedCrypto;

/** What decides about it. */
export function useCryptoCustomer() {
  const canView = useCanUserViewCrypto() === true;
  const { isDismissed, isLoading } = useCryptoWelcomePromoNotInterested();
  return {
    hasCrypto: useAppSelector(selectIsCryptoUser),
    isBankingComplete: useAppSelector(selectIsBankingCompleteUser),
    isAdult: useAppSelector(selectIsTamloUserOverEighteen),
    isCryptoOn: canView && isCryptoFeatureEnabled(),
    livesWhereCryptoIsOffered: useUserLivesInValidJurisdiction(),
    hasDeclinedCrypto: isLoading || isDismissed,
  };
}

/** Whether crypto may be promoted to the customer. */
export const useShowCryptoDiscoverMore = (): boolean => mayBePromotedCrypto(useCryptoCustomer());

/** Whether crypto may be offered where the customer lives. */
export function useUserLivesInValidJurisdiction(): boolean {
  const flag = useJsonFlag('valid-crypto-jurisdictions');
  const state = useAppSelector(selectProfileUserAddressState('HOME'));
  return state !== undefined && flag?.valid_jurisdictions?.includes(state) === true;
}

/** Customers who declined crypto aren't offered it again on this device. */
export function useCryptoWelcomePromoNotInterested() {
  const userId = useAppSelector(selectUserId);
  const marker = useSeenMarker(`${userId}:CRYPTO_WELCOME_PROMO_NOT_INTERESTED`);
  return {
    isDismissed: !marker.isFirstTime,
    isLoading: marker.isLoading,
    markAsNotInterested: () => {
      const previous = String(marker.storedValue);
      logger.info(`Marking Crypto Promo as not interested, previous value: ${previous}`, {
        team_tag: 'HODL',
      });
      return marker.markAsSeen();
    },
  };
}
