import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { readMember } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { selectActiveWalletId } from '@/core/enrollments/enrollmentIdSelectors';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { baseLogger } from '@/core/logger/baseLogger';
import type { ApplicationAddress } from '@/core/profile/types';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { awaitWalletCard, useAddWalletCard } from '@/domain/wallet/useAddWalletCard';
import { useHandleWalletDefaultCard } from '@/domain/wallet/useHandleWalletDefaultCard';
import { rememberFirstCard } from '@/domain/wallet/useSetWalletDefaultCardIfNullEffect';
import { isDiscountCard, selectAllCards } from '@/domain/wallet/walletCards';

const logger = baseLogger.extend('AddCardToWallet');

export type AddedCard = {
  walletDeviceId: string;
  /** Empty while the wallet doesn't list the card yet. */
  lastFourDigits: string;
  /** The card only gives a discount. */
  isGrovaneADBin: boolean;
};

interface SubmitCardOptions {
  product: ProductName;
  onSuccess: (card: AddedCard) => void | Promise<void>;
  /** From here on nothing is lost by leaving. */
  onSend: () => void;
}

/** What follows on adding a card. A refused one leads back, where the customer is told of it. */
export function useSubmitCard({ product, onSuccess, onSend }: SubmitCardOptions) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const add = useAddWalletCard();
  const getCards = useLazySelector(selectAllCards({ includeRemoved: false }));
  const payByDefault = usePayByDefault();
  const [isAdding, setIsAdding] = useState(false);
  const runAlone = useOneAtATime();

  const fail = (error: unknown) => {
    const reason = readMember(error, 'data', 'displayText');
    const message = reason
      ? `Failed to add card with billing address. Message: ${reason}`
      : 'Failed to add new card to wallet: ';
    logger.error(message, { error });
    const isKnown = readMember(error, 'data', 'type') === 'CARD_ALREADY_ADDED';
    const kind = isKnown ? 'DuplicatedCard' : '';
    const explanation = explainFailure(error, templateTs1('walletThing'), {
      headerText: templateTs1(`tamloAddCard${kind}ErrorTitle`),
      subheaderText: templateTs1(`tamloAddCard${kind}ErrorSubtitle`),
    });
    if (navigation.isFocused()) navigation.goBack();
    dispatch(showErrorModal({ ...explanation, buttonText: templateTs1('close'), product }));
  };

  const submit = (billing_address: ApplicationAddress, shouldBeDefault: boolean) =>
    runAlone(async () => {
      onSend();
      setIsAdding(true);
      try {
        const walletDeviceId = await add({ billing_address });
        void payByDefault(walletDeviceId, shouldBeDefault);
        const card = getCards().find(({ card_id }) => card_id === walletDeviceId);
        const isGrovaneADBin = card !== undefined && isDiscountCard(card);
        const added = { walletDeviceId, lastFourDigits: card?.last_4 ?? '', isGrovaneADBin };
        // Whoever has left finds the card in the wallet.
        if (navigation.isFocused()) await onSuccess(added);
      } catch (error) {
        fail(error);
      } finally {
        setIsAdding(false);
      }
    });
  return { submit, isAdding };
}

/** Pays with a new card from then on, as soon as it can pay: where that's wanted, or no other card does. */
function usePayByDefault() {
  const dispatch = useAppDispatch();
  const { handleToggleDefault, walletDefaultCardId } = useHandleWalletDefaultCard();
  const hasWallet = useAppSelector(selectActiveWalletId) !== undefined;
  const userId = useAppSelector(selectUserId);
  return async (cardId: string, isWanted: boolean) => {
    // A card can also be kept for a phone plan, by somebody who pays in no shop with it.
    if (!hasWallet) return;
    if (!walletDefaultCardId) await rememberFirstCard(userId, cardId);
    const card = await awaitWalletCard(dispatch, cardId);
    if (card?.state !== 'ACTIVE' || isDiscountCard(card)) return;
    // For a card that is the default already, the same would hand that on to another.
    if (walletDefaultCardId === cardId || (walletDefaultCardId && !isWanted)) return;
    await handleToggleDefault({ cardId, showToast: false });
  };
}
