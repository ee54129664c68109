import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import type { WalletCard } from '@/domain/wallet/endpoints';
import type {
  WirelessPayment,
  WirelessPlan,
  WirelessSubscription,
} from '@/domain/wireless/endpoints';
import { getBackupCards } from './BackupPaymentMethodBottomSheet';
import { calculatePlanPeriod } from './calculatePlanPeriod';
import { transformPaymentsData } from './transformPaymentsData';

const subscription: WirelessSubscription = {
  wireless_id: 'wireless',
  subscription_id: 'subscription',
  status: 'active',
  created_at: '2026-01-05T12:00:00Z',
  current_period: { start: '2026-03-05T12:00:00Z', end: '2026-04-04T12:00:00Z' },
};
const plan: WirelessPlan = { price: { amount: 2500 }, validity: { value: 2, unit: 'week' } };

test.each<[string, Partial<WirelessPayment>, WirelessSubscription?, WirelessPlan?]>([
  ['Feb 1 - Feb 20', { period_start: '2026-02-01', period_end: '2026-02-20' }, subscription, plan],
  ['Feb 1 - Mar 3', {}, subscription, plan],
  ['Feb 1 - Feb 15', {}, undefined, plan],
  ['Feb 1 - Feb 11', {}, undefined, { ...plan, validity: { value: 10, unit: 'day' } }],
  ['N/A', {}, undefined, undefined],
  ['N/A', { created_at: undefined }, subscription, plan],
])('what a payment pays for: %s', (expected, dates, held, bought) => {
  const payment = { created_at: '2026-02-01T12:00:00Z', ...dates };
  expect(calculatePlanPeriod(payment, held, bought)).toBe(expected);
});

const card: WalletCard = {
  card_id: 'card',
  state: 'ACTIVE',
  issuer: 'Fairway Bank',
  card_brand: 'MC',
  last_4: '4417',
};
const device = {
  financial_device_id: 'card',
  device_type: 'CARD',
  institution_name: 'Elm Bank',
  account_number_last4: '0021',
} as FinancialDevice;

test.each<[Partial<FinancialDevice>, WalletCard | undefined, string]>([
  [{}, card, 'Fairway Bank Mastercard 4417'],
  [{ device_type: 'BANK_ACCOUNT' }, card, 'Elm Bank 0021'],
  [{ financial_device_id: 'another' }, card, ''],
  [{}, undefined, ''],
])('the backup method of the device %j', (change, held, expected) => {
  const backup = { ...device, ...change } as FinancialDevice;
  const { paymentMethod } = transformPaymentsData(12.5, subscription, plan, backup, held);
  expect(paymentMethod).toEqual({ primaryBalance: '$12.50', backupMethod: expected });
});

test('only a debit card of another bank backs the plan up', () => {
  const debit = { ...card, card_type: 'DEBIT' };
  const others: WalletCard[] = [
    { ...debit, banking_card_product_token: 'own' },
    { ...debit, state: 'BLOCKED' },
    { ...debit, issuer: undefined },
    card,
  ];
  expect(getBackupCards([...others, debit])).toEqual([debit]);
});

test('what the next payment is, or when the plan ended', () => {
  const detailsOf = (held?: WirelessSubscription, bought = plan) =>
    transformPaymentsData(0, held, bought).paymentDetails;
  const next = { nextPaymentDate: 'Apr 4', paymentCycle: '30 days', totalCost: '$25.00' };
  expect(detailsOf(subscription)).toEqual(next);
  // The clocks are set back in between.
  const autumn = { start: '2026-10-15T04:00:00Z', end: '2026-11-14T04:00:00Z' };
  const inAutumn = detailsOf({ ...subscription, current_period: autumn });
  expect(inAutumn?.paymentCycle).toBe('30 days');
  const ended = detailsOf({ ...subscription, ended_at: '2026-03-20T12:00:00Z' });
  expect(ended?.nextPaymentDate).toBe('Mar 20');
  expect(detailsOf({ ...subscription, current_period: null })).toBeNull();
  expect(detailsOf(subscription, { ...plan, price: { amount: 0 } })).toBeNull();
});
