import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { useAppDispatch } from '@/core/store/hooks';
import { setSavingsGoalStatus, showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isDebitCardToPocketTransfer } from '@/domain/transfers/accounts/transferTypes';
import { createUuid } from '@/platform/createUuid';
import type { DebitCardFlow } from './routes';
import './strings';

/** Where an order waits for the card. */
function wayToOrder(flow: DebitCardFlow, deviceId: string): [string, object] | undefined {
  const { product, symbol, isCustomAmountAssetBuyFlow, isUnfundedFlow } = flow;
  const params = { isSell: false, returnToBuyWithWalletDeviceId: deviceId };
  if (product === 'Crypto') {
    const place = isCustomAmountAssetBuyFlow
      ? { screen: 'CryptoAmountScreen', params: { accountId: deviceId, isSell: false } }
      : {
          screen: 'CryptoDetails',
          params: { symbol, returnToBuyWithWalletDeviceId: deviceId },
        };
    return ['CryptoStack', place];
  }
  if (product !== 'Invest') return undefined;
  if (isUnfundedFlow) return ['Invest', { screen: 'InvestConfirmation', params }];
  if (isCustomAmountAssetBuyFlow) return ['Invest', { screen: 'AmountEntry', params }];
  const asset = { symbol, returnToBuyWithWalletDeviceId: deviceId };
  return ['Invest', { screen: 'AssetDetails', params: asset }];
}

/** The two ways out for who has entered a card: on to what it was for, or back without it. */
export function useLeaveDebitCardFlow(flow: DebitCardFlow) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();

  /** Gives the navigator of the screen from which the card was added, unless a link has led to another one since. */
  function close() {
    const isHere = navigation.isFocused();
    const opener = navigation.getParent<NavigationProp<ParamListBase>>() ?? navigation;
    invalidateTags(dispatch, [BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG]);
    // This flow, wherever it lies.
    opener.dispatch({ ...StackActions.pop(), target: opener.getState().key });
    return isHere ? opener : undefined;
  }

  function finish(deviceId: string) {
    const opener = close();
    toast.show({ header: templateTs1('debitCardAddedHeader'), product: 'Cash' });
    if (!opener) return;
    const { applicationId, transferType, isDebitOCT, isActivationChecklistFlow, isSavingGoalFlow } =
      flow;
    if (applicationId) {
      const params = { paymentAccountId: deviceId };
      opener.navigate('CreditBuilderPaymentReviewV4', params, { merge: true, pop: true });
      return;
    }
    if (!transferType) return;
    const order = wayToOrder(flow, deviceId);
    if (order) {
      const [stack, place] = order;
      // Back to the screen that the customer came from, with what they have chosen there.
      opener.navigate(stack, { pop: true, ...place });
      return;
    }
    if (isActivationChecklistFlow) {
      const params = { transferType, fromAccountId: deviceId, idempotencyKey: createUuid() };
      opener.navigate('ActivationCheckListAddCard', { screen: 'Transfer', params });
    } else if (isSavingGoalFlow) {
      dispatch(setSavingsGoalStatus({ externalAccountAction: 'WALLET_ACCOUNT_CONFIGURED' }));
      opener.navigate('SavePocket', {
        screen: 'SavePocketGoalTransfer',
        params: { fromAccountId: deviceId },
        // The goal keeps what was said of it, and its amount.
        merge: true,
      });
    } else if (isDebitOCT) {
      const side = isDebitCardToPocketTransfer(transferType) ? 'fromAccountId' : 'toAccountId';
      opener.navigate('MoveMoney', {
        screen: side === 'fromAccountId' ? 'AddMoney' : 'TransferMoney',
        params: { [side]: deviceId },
        // The transfer from which the card was added keeps its amount.
        merge: true,
      });
    }
  }

  function giveUp(reason: 'debitCardNotAdded' | 'debitCardLate' | 'debitCardNotConfirmed') {
    close();
    dispatch(
      showErrorModal({
        headerText: templateTs1(`${reason}Header`),
        subheaderText: templateTs1(`${reason}Subheader`),
        product: 'Cash',
      }),
    );
  }

  return { finish, giveUp };
}
