/*
 * Checks two things: which debit card decides the lost, missing and damaged reports, and how
 * values are written into the card page's query string. The card tests build their lists with one
 * helper that fills in a closed physical card, so each case names only the fields that matter to
 * it.
 */
import { getCardWebViewUri } from './cardPage';
import {
  type BankingDebitCard,
  CardState,
  wasLatestCardReportedDamaged,
  wasLatestCardReportedLost,
  wasLatestCardReportedMissing,
} from './debitCards';

const { Active, Terminated } = CardState;

/** Issued one day after the other. */
const cards = (...held: Partial<BankingDebitCard>[]): BankingDebitCard[] =>
  held.map((card, day) => ({
    card_id: `card-${day}`,
    state: Terminated,
    type: 'PHYSICAL',
    card_token: '',
    last_four: '5309',
    created_on: new Date(Date.UTC(2026, 0, day + 1)).toISOString(),
    ...card,
  }));

const lost = { reported_lost_stolen: true };
const damaged = { state: Active, reported_damaged: true };

// A report still counts when one closed card was issued after it, but not when two were:
// `cards({}, lost, {})` gives true and `cards(lost, {}, {})` gives false.
test.each([
  ['the last one closed', cards({}, lost), true],
  ['the one before it', cards({}, lost, {}), true],
  ['an older one', cards(lost, {}, {}), false],
  ['one that still works', cards({ ...lost, state: Active }), false],
  ['none', undefined, false],
])('a card reported lost: %s', (_, held, isReported) =>
  expect(wasLatestCardReportedLost(held)).toBe(isReported),
);

test('each report is told from the others, and of working cards only the newest counts', () => {
  expect(wasLatestCardReportedMissing(cards(lost))).toBe(false);
  expect(wasLatestCardReportedMissing(cards({ reported_missing: true }))).toBe(true);
  expect(wasLatestCardReportedDamaged(cards(damaged))).toBe(true);
  // The working card is dated a day after the damaged one, so it hides that report.
  expect(wasLatestCardReportedDamaged(cards(damaged, { state: Active }))).toBe(false);
});

test('nothing in a name or a state ends a field of the card page’s address', () => {
  const query = (page: Parameters<typeof getCardWebViewUri>[0]) =>
    getCardWebViewUri(page).split('?')[1];
  // The token goes in as it came; encoding it again would turn `a%2Fb` into `a%252Fb`.
  expect(
    query({
      cardState: 'ON HOLD',
      name: 'Ann & Bo',
      clientAccessToken: 'a%2Fb',
      fontColor: '#00354A',
    }),
  ).toBe(
    'background_color=&card_state=ON%20HOLD&client_access_token=a%2Fb&name=Ann%20%26%20Bo&card_product_token=&font_color=%2300354A',
  );
  expect(query({})).toMatch(/name=&card_product_token=&font_color=white$/);
});
