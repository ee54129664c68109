import { useNavigation } from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import type { ApplicationAddress } from '@/core/profile/types';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useHandleWalletDefaultCard } from '@/domain/wallet/useHandleWalletDefaultCard';
import { type AddedCard, useAddCard } from './useAddCard';

interface SubmitCardOptions {
  product: ProductName;
  onSuccess: (card: AddedCard) => void;
  /** From here on nothing is lost by leaving. */
  onSend: () => void;
}

/** What follows on adding a card. A refused one leads back, where the customer is told of it. */
export function useSubmitCard({ product, onSuccess, onSend }: SubmitCardOptions) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { add, isAdding } = useAddCard();
  const { handleToggleDefault, walletDefaultCardId } = useHandleWalletDefaultCard();
  const runAlone = useOneAtATime();

  const fail = (errorType?: string) => {
    const kind = errorType === 'CARD_ALREADY_ADDED' ? 'DuplicatedCard' : '';
    if (navigation.isFocused()) navigation.goBack();
    dispatch(
      showErrorModal({
        headerText: templateTs1(`tamloAddCard${kind}ErrorTitle`),
        subheaderText: templateTs1(`tamloAddCard${kind}ErrorSubtitle`),
        buttonText: templateTs1('close'),
        product,
      }),
    );
  };

  const submit = (billingAddress: ApplicationAddress, shouldBeDefault: boolean) =>
    runAlone(async () => {
      onSend();
      const outcome = await add(billingAddress);
      if (!('added' in outcome)) return fail(outcome.errorType);
      const { walletDeviceId: cardId, isGrovaneADBin } = outcome.added;
      // The wallet's cards are also where money can come from.
      dispatch(vantuApi.util.invalidateTags([BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG]));
      const isWanted = shouldBeDefault || !walletDefaultCardId;
      // For a card that is the default already, the same would hand that on to another.
      if (isWanted && !isGrovaneADBin && walletDefaultCardId !== cardId) {
        void handleToggleDefault({ cardId, showToast: false });
      }
      // Whoever has left finds the card in the wallet.
      if (navigation.isFocused()) onSuccess(outcome.added);
    });
  return { submit, isAdding };
}
