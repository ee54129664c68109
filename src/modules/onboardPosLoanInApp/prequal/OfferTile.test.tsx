import { screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { OfferTile } from './OfferTile';

const offer = (offer_id: string, changes: Partial<PosLoanOffer>): PosLoanOffer => ({
  offer_id,
  apr: 12.99,
  total_amount: 110,
  total_interest_amount: 10,
  loan_principal_amount: 100,
  schedule: [],
  periodic_payment_amount: 20,
  number_of_payments: 6,
  cadence: 'MONTHLY',
  rank_order: 0,
  allowed_payment_methods: [],
  ...changes,
});

const free = offer('free', { apr: 0, total_interest_amount: 0, periodic_payment_amount: 5 });
const cheap = offer('cheap', { total_interest_amount: 5 });
const small = offer('small', { periodic_payment_amount: 10 });
const plain = offer('plain', {});

test.each([
  ['without interest', free, [free, plain], 'No interest'],
  ['with the least interest', cheap, [cheap, small, plain], 'Lowest interest'],
  ['with the smallest payments', small, [cheap, small, plain], 'Lowest monthly payment'],
  // The only one is the best in both ways.
  ['that comes alone', plain, [free, plain], 'Lowest monthly payment'],
  ['that is in the middle', plain, [cheap, small, plain], undefined],
])('an offer %s says what sets it apart', async (_, item, offers, promo) => {
  await renderInKit(<OfferTile item={item} offers={offers} index={0} isLoading={false} />);
  const promos = screen.queryAllByText(/^(No interest|Lowest .*)$/);
  expect(promos.map(({ props }) => props.children)).toEqual(promo ? [promo] : []);
});

test.each([
  [25, ['Due today', '$25.00']],
  [0, []],
])('of a down payment of $%d is said that it is due today', async (down_payment_amount, said) => {
  const item = offer('down', { down_payment_amount });
  await renderInKit(<OfferTile item={item} offers={[item]} index={0} isLoading={false} />);
  const texts = screen.queryAllByText(/^(Due today|\$25\.00)$/);
  expect(texts.map(({ props }) => props.children)).toEqual(said);
});
