import type { DiscoverCarouselCard } from '@/domain/discover/DiscoverCarouselCard';
import { useRotatedCarouselItems } from '@/domain/discover/rotation';
import { useNewCards } from '@/domain/discover/seenCards';
import { cardsFor } from '../CardRule';
import { useCardActions } from '../useCardActions';
import { type DiscoverCustomer, useDiscoverCustomer } from '../useDiscoverCustomer';
import { plusExperimentCards, walletExperimentCards } from './experimentCards';
import { moneyCards } from './moneyCards';
import type { NextBestAction } from './NextBestAction';
import {
  populateDDAValuePropCard,
  populateDirectDepositValuePropCard,
} from './placeExperimentCard';
import { productCards } from './productCards';
import { useValuePropExperiment } from './useValuePropExperiment';

/** So many at a time; with each day of use the next one leads. */
const CARDS_AT_A_TIME = 6;

type Options = {
  /** They are in front of the customer, and count as seen once the app goes to the background. */
  automaticMarkSeenOnAppBackground: boolean;
  skip?: boolean;
};

/** What the customer could use next, and whether any of it is news to them. */
export function useNextBestActionCarouselCards(options: Options) {
  const { automaticMarkSeenOnAppBackground, skip = false } = options;
  const { isLoading: isCustomerLoading, customer } = useDiscoverCustomer({ skip });
  const actions = useCardActions();
  const offer = (rules: NextBestAction[]): DiscoverCarouselCard[] =>
    cardsFor(rules, customer, actions).map((card) => ({ ...card, isDark: true }));

  const { place, isLoading: isExperimentLoading } = useExperiment(customer, offer, skip);
  const isWaiting = skip || isCustomerLoading || isExperimentLoading;
  const rotation = useRotatedCarouselItems(
    isWaiting ? [] : offer([...moneyCards, ...productCards]),
    CARDS_AT_A_TIME,
  );
  const isLoading = isWaiting || rotation.isLoading;
  const cards = isLoading ? [] : place(rotation.rotatedItems);
  const news = useNewCards({
    carouselName: 'nbaTiles',
    ids: cards.map(({ id }) => id),
    skip: isLoading,
    automaticMarkSeenOnAppBackground,
  });
  return { ...news, cards, isLoading };
}

/** Each customer is in one experiment at most: that of the wallet, or that of the checking account. */
function useExperiment(
  { isWalletOnly, hasChecking }: DiscoverCustomer,
  offer: (rules: NextBestAction[]) => DiscoverCarouselCard[],
  skip: boolean,
) {
  const wallet = useValuePropExperiment({
    flag: 'wallet-only-value-prop-experiment',
    name: 'EXP_WALLET_XSELL_VALUE_PROP',
    skip: skip || !isWalletOnly,
  });
  const plus = useValuePropExperiment({
    flag: 'direct-deposit-value-prop-experiment',
    name: 'EXP_DIRECT_DEPOSIT_VALUE_PROP',
    skip: skip || !hasChecking,
  });
  const { variant, endsAt } = isWalletOnly ? wallet : plus;
  const rule = (isWalletOnly ? walletExperimentCards : plusExperimentCards)[variant];
  const [card] = rule ? offer([rule]) : [];
  const populate = isWalletOnly ? populateDDAValuePropCard : populateDirectDepositValuePropCard;
  return {
    isLoading: wallet.isLoading || plus.isLoading,
    place: (cards: DiscoverCarouselCard[]) =>
      populate(card && { ...card, highlightedUntil: endsAt }, cards),
  };
}
