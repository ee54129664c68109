/*
 * Checks the tile rules from the outside: a partly filled customer goes through cardsFor with the
 * whole list, and a tile is picked from the result by its testID. A table covers who sees which
 * header, mostly in pairs on either side of a limit. The tests after it look at how long a tile is
 * highlighted, where it leads and what pressing it asks for.
 */
import { getAllBankingAvailabilityFlagsWithStatus } from '@/domain/banking/availability/availabilityFlags';
import { cardsFor } from '../CardRule';
import type { CardActions } from '../useCardActions';
import type { DiscoverCustomer } from '../useDiscoverCustomer';
import { tiles } from './tiles';

const NOW = Date.parse('2031-05-04T12:00:00Z');
const DAY = 86_400_000;

// Only Date.now is replaced. A new Date() without arguments would still read the real clock, so
// rules that need the present time have to ask Date.now for these tests to hold.
beforeEach(() => void jest.spyOn(Date, 'now').mockReturnValue(NOW));
afterEach(() => jest.restoreAllMocks());

const offerChecking = jest.fn();

const inService = getAllBankingAvailabilityFlagsWithStatus('AVAILABLE');
const outOfService = getAllBankingAvailabilityFlagsWithStatus('VENDOR_SERVICE_OUTAGE');

/**
 * Undefined means that the tile wasn't offered. The casts let a test name only the fields it is
 * about: the others are undefined at run time, whatever the type says. As known is spread last, a
 * row can replace the features that are in service by default.
 */
function tileOf(testID: string, known: Partial<DiscoverCustomer>) {
  const customer = { features: inService, points: 0, ...known } as DiscoverCustomer;
  const shown = cardsFor(tiles, customer, { offerChecking } as unknown as CardActions);
  return shown.find((tile) => tile.testID === testID);
}

const wallet = { canOpenChecking: true };
const checking = { hasChecking: true, hasBankingTiles: true, hasPeopleTile: true };
/**
 * The highest score that still gets the tile; the table tries 670 as the first that doesn't.
 */
const lowScore = { hasCreditScore: true, score: 669 };
const associate = { ...checking, isAssociate: true };
/**
 * The odd cents show that the header rounds down to whole dollars.
 */
const shopper = { hasPayLater: true, purchasePower: 750.4, areLoansInOrder: true };
const abroad = { ...checking, canSendAbroad: true };
/**
 * Opened on the last day that counts, so that one day more tips the rule.
 */
const sender = { ...checking, canSendToPeople: true, accountOpened: '2025-03-23' };

// An undefined header stands for no tile at all. For points, 25 are too few, 26 show as $0.26 with
// cents, and 2500 show as $25 without.
test.each<[tile: string, who: string, Partial<DiscoverCustomer>, header: string | undefined]>([
  ['featured-cashback-tile', 'with 25 points', { ...wallet, points: 25 }, undefined],
  [
    'featured-cashback-tile',
    'with a point more',
    { ...wallet, points: 26 },
    'Your points are worth $0.26',
  ],
  [
    'featured-cashback-tile',
    'with whole dollars',
    { ...wallet, points: 2500 },
    'Your points are worth $25',
  ],
  [
    'featured-cashback-tile',
    'who went from the wallet to checking before',
    { ...wallet, points: 2500, cameFromWallet: true },
    undefined,
  ],
  ['featured-credit-builder-tile', 'with a low score', lowScore, 'Grow your credit'],
  ['featured-credit-builder-tile', 'with a better one', { ...lowScore, score: 670 }, undefined],
  [
    'featured-credit-builder-tile',
    'who builds credit already',
    { ...lowScore, hasCreditBuilder: true },
    undefined,
  ],
  ['early-pay-day-card', 'of the partner’s staff', associate, 'Get paid up to 3 days early'],
  [
    'early-pay-day-card',
    'of its staff in Puerto Rico',
    { ...associate, mailState: 'PR' },
    'Get paid up to 2 days early',
  ],
  ['overdraft-protection-card', 'with Plus', { ...checking, isPlus: true }, undefined],
  ['overdraft-protection-card', 'without an account to have Plus on', wallet, undefined],
  ['featured-vantu-to-vantu-tile', 'on the last day', sender, 'Owe a friend?'],
  [
    'featured-vantu-to-vantu-tile',
    'a day later',
    { ...sender, accountOpened: '2025-03-24' },
    undefined,
  ],
  [
    'featured-vantu-to-vantu-tile',
    'whose day isn’t known',
    { ...sender, accountOpened: undefined },
    undefined,
  ],
  [
    'featured-vantu-to-vantu-tile',
    'who has sent before',
    { ...sender, lastSentToPeople: '1' },
    undefined,
  ],
  ['featured-paylater-purchase-power', 'who has some', shopper, 'Buy now with up to $750'],
  [
    'featured-paylater-purchase-power',
    'who used it up',
    { ...shopper, purchasePower: 0 },
    undefined,
  ],
  [
    'featured-paylater-purchase-power',
    'who is behind with a loan',
    { ...shopper, areLoansInOrder: false },
    undefined,
  ],
  ['featured-global-transfer', 'who can send', abroad, 'Family abroad?'],
  [
    'featured-global-transfer',
    'while the service is down',
    { ...abroad, features: outOfService },
    undefined,
  ],
  [
    'featured-grovane-plus-tile',
    'without any credit card',
    { hasCreditCardTiles: true },
    'Get more back at Grovane',
  ],
])('%s for someone %s', (testID, _who, known, header) => {
  // The optional chaining turns a missing tile into undefined, which is what such rows expect.
  expect(tileOf(testID, known)?.header).toBe(header);
});

test('the offer of a credit card stays in front for two weeks from when either was first seen', () => {
  const spendOffer = { creditCardOffer: 'GROVANE_SPEND' } as const;
  // Gives the end of the highlight in milliseconds, as dates are easier to compare that way.
  const endFor = (seenTiles?: Record<string, number>) =>
    tileOf('credit-card-spend-offer', { ...spendOffer, seenTiles })?.highlightedUntil?.getTime();
  expect(endFor()).toBeUndefined();
  // Having seen some other tile doesn't start the two weeks.
  expect(endFor({ apy: NOW })).toBeUndefined();
  // The cash rewards tile was seen a day ago, and its date is used before that of the spend offer:
  // NOW - 1 day + 14 days is NOW + 13 days.
  expect(endFor({ 'credit-card-spend-offer': NOW, 'credit-card-cash-rewards': NOW - DAY })).toBe(
    NOW + 13 * DAY,
  );
});

test('credit builder never gives way to others for those without an account', () => {
  const endFor = (known: Partial<DiscoverCustomer>) =>
    tileOf('featured-credit-builder-tile', { ...lowScore, ...known })?.highlightedUntil?.getTime();
  // The end lies ahead of the present for someone without an account; with one there is no end, as
  // nothing is highlighted.
  expect(endFor({})).toBeGreaterThan(NOW);
  expect(endFor(checking)).toBeUndefined();
});

test('transfers abroad begin with an introduction until the customer is set up for them', () => {
  const routeFor = (canSendAbroadAtOnce: boolean) =>
    tileOf('featured-global-transfer', { ...checking, canSendAbroad: true, canSendAbroadAtOnce })
      ?.route;
  expect(routeFor(true)).toEqual([
    'GlobalTransfer',
    { screen: 'GlobalTransferCountrySelectScreen' },
  ]);
  expect(routeFor(false)).toEqual([
    'GlobalTransfer',
    { screen: 'GlobalTransferFTUXScreen', params: { canSeeFTUXScreenAgain: false } },
  ]);
});

test('the account is offered by Grovane’s cash back also while its offer isn’t loaded', () => {
  // This customer has neither a name nor a logo for the partner, so the values expected below are
  // the ones filled in for them. If the tile were missing, nothing would be pressed and the
  // expectation would fail.
  tileOf('featured-grovane-tile', wallet)?.onPress?.();
  expect(offerChecking).toHaveBeenCalledWith(
    'DEBIT_REWARDS',
    expect.objectContaining({
      merchantName: 'Grovane',
      logoUrl: '',
      offerData: {
        detail: '3% back',
        grovaneOfferData: expect.objectContaining({
          isVantuCashPlusGrovaneOffer: true,
          cashbackCap: '$150',
        }),
      },
    }),
  );
});
