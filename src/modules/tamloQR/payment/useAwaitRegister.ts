import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_REWARDS_CAMPAIGNS_TAG,
  HALDEN_WALLET_PAYMENTS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { readChanged } from '@/core/api/readChanged';
import { toCurrencyFormat } from '@/core/format/currency';
import { lookOn } from '@/core/polling/lookOn';
import type { AppStore } from '@/core/store/createStore';
import { useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { haldenPaymentsApi } from '@/domain/wallet/haldenPaymentsApi';
import { getSessionEnd } from './paymentSession';
import '../strings';

/** Gives a function for a payment that the customer has left to the register: it tells once it is made. */
export function useAwaitRegister() {
  const store = useAppStore();
  const toast = useToast();
  return async (session_id: string) => {
    const look = haldenPaymentsApi.endpoints.getPaymentSession.initiate(
      { session_id },
      { subscribe: false, forceRefetch: true },
    );
    const session = await lookOn(store, () => store.dispatch(look), {
      hasEnded: (data) => getSessionEnd(data) !== undefined,
      minutes: 5,
    });
    if (getSessionEnd(session) !== 'SUCCESS') return;
    showPaid(store);
    const amount = session?.payment.amount;
    const header = amount
      ? templateTs1('tamloPaidToast', { amount: toCurrencyFormat(amount) })
      : templateTs1('tamloPaidToastWithoutAmount');
    toast.show({ header, product: 'Wallet' });
  };
}

/** The register has just taken the money, from whichever card. */
export function showPaid({ dispatch, getState }: AppStore) {
  const checking = selectDefaultSpendPocket(selectUserId(getState()))(getState());
  const touched = [
    HALDEN_WALLET_PAYMENTS_CACHE_TAG,
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
    HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
    // The points for it.
    HALDEN_REWARDS_CAMPAIGNS_TAG,
  ] as const;
  const mark = () =>
    setForceRefreshFlagTrue({ dispatch, pocketIdArray: checking && [checking.pocket_id] });
  void readChanged(dispatch, touched, { mark });
}
