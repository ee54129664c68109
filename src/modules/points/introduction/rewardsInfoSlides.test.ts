/*
 * Checks for seven kinds of holder which slides come and in what order, by their keys alone.
 */
import { getRewardsInfoSlides } from './rewardsInfoSlides';

const NOBODY = { hasCreditCard: false, isPreapproved: false, hasChecking: false, hasWallet: false };
const CARD = { ...NOBODY, hasCreditCard: true };

// The row with a card of no type shows that preapproval adds nothing once there is a card.
test.each([
  [NOBODY, ['add-cash']],
  [{ ...NOBODY, isPreapproved: true, hasChecking: true }, ['cc-preapproved', 'cash-rewards']],
  [{ ...NOBODY, hasWallet: true }, ['add-cash', 'wallet-points', 'limited-offers']],
  [{ ...CARD, isPreapproved: true }, []],
  [{ ...CARD, cardType: 'GROVANE_SPEND' }, ['add-cash']],
  [{ ...CARD, cardType: 'CASH_REWARDS' }, ['cc-no-grvplus']],
  [
    { ...CARD, cardType: 'CASH_REWARDS', isGrovanePlus: true, hasChecking: true },
    ['cc-grvplus', 'cash-rewards'],
  ],
])('%j is told of %j', (holder, keys) => {
  // All four actions are present here, so slides without a button aren't covered.
  const go = () => {};
  const actions = { openGrovanePlus: go, openCardOffer: go, openOffers: go, offerChecking: go };
  expect(getRewardsInfoSlides(holder, actions).map(({ key }) => key)).toEqual([
    'earn-points-grovane',
    ...keys,
  ]);
});
