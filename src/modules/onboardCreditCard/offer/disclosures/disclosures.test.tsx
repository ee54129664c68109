import { NavigationContainer } from '@react-navigation/native';
import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type {
  CreditCardOffer,
  CreditCardOfferType,
} from '@/domain/creditCard/application/endpoints';
import type { CreditCardConstants } from '@/domain/creditCard/sharedConstants';
import { creditCardOfferSchumerStrings } from '../../strings/creditCardOfferSchumerStrings';
import { CreditCardOfferSchumer } from './CreditCardOfferSchumer';

const CONSTANTS: CreditCardConstants = {
  cash_rewards: {
    apr: {
      purchases_range_min: 20,
      purchases_range_max: 30,
      cash_advance_range_min: 31,
      cash_advance_range_max: 34,
    },
    fees: { cash_advance_flat_fee: 10, cash_advance_percentage_fee: 5 },
  },
  grovane_spend: { apr: { purchases_range_min: 32 } },
};

const offerOf = (
  card_type: CreditCardOfferType,
  card_tier?: CreditCardOffer['card_tier'],
): CreditCardOffer => ({
  card_type,
  card_tier,
  annual_percentage_rate: 25.5,
  credit_limit: 1000,
  annual_fee: 0,
});

type Element = ReturnType<typeof screen.getByTestId>;
const textOf = (element: Element | string): string =>
  typeof element === 'string' ? element : element.children.map(textOf).join('');

/** Draws the document that goes with an offer, and gives its words. */
async function read(offer?: CreditCardOffer, constants = CONSTANTS) {
  await renderInKit(
    <NavigationContainer>
      <CreditCardOfferSchumer offer={offer} constants={constants} testID="document" />
    </NavigationContainer>,
  );
  return textOf(screen.getByTestId('document'));
}

const cell = (row: string) => {
  const [, value] = screen.queryAllByTestId(`interest-rates-and-charges-table-row-${row}-cell`);
  return value && textOf(value);
};

test('every legal text stands in a document', async () => {
  const documents = [
    await read(offerOf('CASH_REWARDS', 'TIER_1')),
    await read(offerOf('GROVANE_SPEND')),
    await read(),
  ];
  const unread = Object.entries(creditCardOfferSchumerStrings).filter(([, text]) => {
    const [beginning = ''] = text.split('${');
    return !documents.some((document) => document.includes(beginning));
  });
  expect(unread).toEqual([]);
});

test.each([
  ['its first tier', offerOf('CASH_REWARDS', 'TIER_1'), '25.50%', '31.00%'],
  ['its second tier', offerOf('CASH_REWARDS', 'TIER_2'), '25.50%', '34.00%'],
] as const)('a cash-rewards offer in %s names its own rate', async (_, offer, apr, advance) => {
  const document = await read(offer);
  expect([cell('purchase-apr'), cell('cash-advance-apr')]).toEqual([apr, advance]);
  expect(cell('cash-advance-fee')).toMatch(/^Either \$10 or 5% /);
  expect(document).toContain('never be higher than 35.99%');
  expect(document).not.toContain('If you receive');
});

test('the partner’s card comes without what only cards with cash advances need', async () => {
  const document = await read(offerOf('GROVANE_SPEND'));
  expect(cell('purchase-apr')).toBe('25.50%');
  expect(cell('cash-advance-fee')).toBeUndefined();
  expect(document).not.toContain('35.99%');
});

test.each([
  ['before there is an offer', undefined],
  ['for an offer without a tier', offerOf('CASH_REWARDS')],
])('%s, the document tells of both cards, one after the other', async (_, offer) => {
  const document = await read(offer);
  expect(cell('purchase-apr')).toMatch(/20\.00%.*30\.00%.*32\.00%/);
  expect(cell('cash-advance-apr')).toMatch(/31\.00%.*34\.00%.*N\/A$/);
  expect(cell('annual-fee')).toBe(offer && 'None');
  const [, cashRewards = '', spend = ''] = document.split(/If you receive the Tamlo /);
  expect(cashRewards).toContain('wherever Mastercard is accepted');
  expect(spend).toContain('can’t be used for cash advances');
});

test('figures that aren’t known are left out, and zero is one', async () => {
  const { cash_rewards } = CONSTANTS;
  await read(undefined, {
    cash_rewards: { apr: { ...cash_rewards?.apr, purchases_range_min: 0 }, fees: {} },
  });
  expect(cell('purchase-apr')).toMatch(/0\.00%.*30\.00%.*–$/);
  expect(cell('cash-advance-fee')).toBeUndefined();
});
