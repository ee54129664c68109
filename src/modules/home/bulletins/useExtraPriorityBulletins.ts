import {
  useCreditCardBulletinPaymentOverdue,
  useCreditCardClosedBulletin,
} from './creditCardBulletins';

const HOME = { displayScreens: 'HomeTab', isDismissible: false };

/** What the customer's own accounts have to say, the most urgent first: one line for each. */
export function useExtraPriorityBulletins() {
  const candidates = [useCreditCardClosedBulletin(HOME), useCreditCardBulletinPaymentOverdue(HOME)];
  const extraPriorityBulletins = candidates
    .filter(({ visible }) => visible)
    .map(({ bulletin }) => bulletin);
  return {
    extraPriorityBulletins,
    hasExtraPriorityBulletins: extraPriorityBulletins.length > 0,
  };
}
