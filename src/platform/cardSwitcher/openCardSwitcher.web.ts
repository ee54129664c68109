/** There is no such software for browsers here. */
export {
  listenToPlayedCardSwitcher as listenToCardSwitcher,
  playCardSwitcher as openCardSwitcher,
} from './cardSwitcher';
