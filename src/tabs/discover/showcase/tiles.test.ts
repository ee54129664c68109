import { tilesFor } from './tiles';
import type { ShowcaseCustomer } from './useShowcaseCustomer';

jest.mock('./useShowcaseCustomer', () => ({}));

const NOW = Date.parse('2031-05-04T12:00:00Z');
const DAY = 86_400_000;

beforeEach(() => void jest.spyOn(Date, 'now').mockReturnValue(NOW));
afterEach(() => jest.restoreAllMocks());

const actions = {
  offerChecking: jest.fn(),
  openCreditCardOffer: jest.fn(),
  openPhonePlan: jest.fn(),
};

const tileOf = (testID: string, known: Partial<ShowcaseCustomer>) =>
  tilesFor({ points: 0, purchasePower: 0, ...known } as ShowcaseCustomer, actions).find(
    (tile) => tile.testID === testID,
  );

const wallet = { mayBeOfferedChecking: true };
const checking = { hasChecking: true, hasBankingTiles: true, hasPeopleTile: true };
const lowScore = { hasCreditScore: true, score: 669 };
const associate = { ...checking, isAssociate: true };
const sender = { ...checking, canSendToPeople: true, accountOpened: '2025-03-23' };

test.each<[tile: string, who: string, Partial<ShowcaseCustomer>, header: string | undefined]>([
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
  ['featured-paylater-purchase-power', 'who used it up', { hasPayLater: true }, undefined],
  [
    'featured-grovane-plus-tile',
    'without any credit card',
    { hasCreditCardTiles: true },
    'Get more back at Grovane',
  ],
])('%s for someone %s', (testID, _who, known, header) => {
  expect(tileOf(testID, known)?.header).toBe(header);
});

test('the offer of a credit card stays in front for two weeks from when either was first seen', () => {
  const spendOffer = { creditCardOffer: 'GROVANE_SPEND' } as const;
  const endFor = (seen?: Record<string, number>) =>
    tileOf('credit-card-spend-offer', { ...spendOffer, seen })?.highlightedUntil?.getTime();
  expect(endFor()).toBeUndefined();
  expect(endFor({ apy: NOW })).toBeUndefined();
  expect(endFor({ 'credit-card-spend-offer': NOW, 'credit-card-cash-rewards': NOW - DAY })).toBe(
    NOW + 13 * DAY,
  );
});

test('credit builder never gives way to others for those without an account', () => {
  const endFor = (known: Partial<ShowcaseCustomer>) =>
    tileOf('featured-credit-builder-tile', { ...lowScore, ...known })?.highlightedUntil?.getTime();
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
  tileOf('featured-grovane-tile', wallet)?.onPress?.();
  expect(actions.offerChecking).toHaveBeenCalledWith(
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
