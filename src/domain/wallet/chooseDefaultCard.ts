import type { WalletCard } from './endpoints';
import { getMostRecentlyAddedCard } from './walletCards';

type Toggle = {
  walletCards: WalletCard[];
  defaultCardId: string | undefined;
  /** Whose switch was pressed. */
  cardId: string;
};

/** The card that pays from now on. Nothing while no other can take over from the one switched off. */
export const chooseDefaultCard = ({ walletCards, defaultCardId, cardId }: Toggle) =>
  cardId === defaultCardId
    ? getMostRecentlyAddedCard({ walletCards, excludedCardId: cardId })?.card_id
    : cardId;
