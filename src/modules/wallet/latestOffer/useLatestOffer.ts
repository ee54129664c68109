import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppSelector } from '@/core/store/hooks';
import { getTrueTime } from '@/core/time/backEndTime';
import { isPointsDealResponse, useGetDealsLatestMutation } from '@/domain/deals/haldenDealsApi';
import { useTellPartner } from '@/domain/onboarding/useLeavePartner';
import { selectTamloLatestDealAuthCode } from '@/domain/wallet/tamloSlice';
import { isIframe } from '@/platform/os';

const logger = baseLogger.extend('Wallet Latest Offer');

/** The offer that goes with the partner's link, read anew whenever the page is looked at. */
export function useLatestOffer() {
  const auth_code = useAppSelector(selectTamloLatestDealAuthCode);
  const [getDealsLatest, { data, isError, isLoading }] = useGetDealsLatestMutation();

  const fetchDeals = useCallback(async () => {
    if (!auth_code) return;
    const { error } = await getDealsLatest({ auth_code });
    if (error) logger.error('Error fetching latest deals', { error });
  }, [auth_code, getDealsLatest]);
  useFocusEffect(useCallback(() => void fetchDeals(), [fetchDeals]));

  const [first] = data && isPointsDealResponse(data) ? data.bonus_tiles : [];
  const isRunning = first !== undefined && Date.parse(first.end_time_utc ?? '') > getTrueTime();
  return { bonus: isRunning ? first : undefined, isError, isLoading, retry: fetchDeals };
}

/** Gives control back to the partner's page; without one, to whoever opened the link. */
export function useExitTamloDeal() {
  const navigation = useNavigation();
  const tellPartner = useTellPartner();
  return () => {
    tellPartner('exit');
    if (!isIframe()) popStackAndReturnToWelcomePage(navigation);
  };
}
