import type { WirelessPorting, WirelessSubscription } from '@/domain/wireless/endpoints';
import { getWirelessSubscriptionViewState } from '@/domain/wireless/wirelessPlanCard';
import { getDetailsItems, getTimelineButtons } from './landingItems';

const subscription: WirelessSubscription = {
  wireless_id: 'wireless',
  subscription_id: 'subscription',
  status: 'active',
  phone_number: '+14795550100',
  sim_installed_at: null,
  created_at: '2026-03-01T12:00:00Z',
};

const declined: WirelessPorting = {
  status: 'declined',
  phoneNumber: '+14795550148',
  donorProvider: 'Bluebell Mobile',
  declinedCode: 'portingDeclined',
};

const statusOf = (held: WirelessSubscription) => getWirelessSubscriptionViewState(held).status;

const ways = {
  navigation: { navigate: jest.fn() },
  wirelessId: 'wireless',
  correctTransfer: jest.fn(),
  askForNewNumber: jest.fn(),
};

test.each<[string, Partial<WirelessSubscription>, string[]]>([
  ['a new number', {}, ['Activate eSIM']],
  [
    'a transfer that was declined and given up',
    { porting: { ...declined, status: 'canceled' } },
    ['Activate eSIM'],
  ],
  [
    'a declined transfer',
    { status: 'pending', porting: declined },
    ['Try again', 'Get new number'],
  ],
  [
    'a transfer that has expired',
    { status: 'pending', porting: { status: 'expired', phoneNumber: '+14795550148' } },
    ['Try again', 'Get new number'],
  ],
  [
    'a plan that was canceled before its number came',
    { status: 'pending', porting: { status: 'draft' }, canceled_at: '2026-03-03T12:00:00Z' },
    [],
  ],
  [
    'a wrong PIN',
    {
      status: 'pending',
      porting: { ...declined, declinedCode: 'portingAccountPinRequiredOrInvalid' },
    },
    ['Update transfer PIN'],
  ],
  [
    'missing details, whatever was declined before',
    { status: 'pending', porting: { ...declined, status: 'informationRequired' } },
    ['Update details'],
  ],
  [
    'a transfer that nobody has asked for',
    { status: 'pending', porting: { status: 'draft', phoneNumber: '+14795550148' } },
    ['Transfer my number'],
  ],
  ['a transfer under way', { status: 'pending', porting: { status: 'requested' } }, []],
  ['a plan that has ended with its transfer', { status: 'ended', porting: declined }, []],
  ['a line that works', { sim_installed_at: '2026-03-02T12:00:00Z' }, []],
])('what %s calls for', (_, change, expected) => {
  const held = { ...subscription, ...change };
  const buttons = getTimelineButtons(held, statusOf(held), ways);
  expect(buttons.map(({ text }) => text)).toEqual(expected);
});

test('a number that is on its way to another carrier can’t be tried again', () => {
  const porting = { ...declined, declinedCode: 'portingPendingOtherProvider' };
  const held = { ...subscription, status: 'pending' as const, porting };
  const [tryAgain, newNumber] = getTimelineButtons(held, statusOf(held), ways);
  expect([tryAgain?.disabled, newNumber?.disabled]).toEqual([true, undefined]);
});

test.each<[WirelessPorting | undefined, string]>([
  [undefined, '(479) 555-0100'],
  [declined, '(479) 555-0148'],
  [{ ...declined, status: 'canceled' }, '(479) 555-0100'],
])('the number that a customer with the transfer %j sees', (porting, expected) => {
  const [number] = getDetailsItems({ ...subscription, porting }, 'active');
  expect(number?.value.replaceAll('\u00A0', ' ')).toBe(expected);
});

test('only a running plan is active since some day', () => {
  const hasSince = (change: Partial<WirelessSubscription>) => {
    const held = { ...subscription, sim_installed_at: '2026-03-02T12:00:00Z', ...change };
    return getDetailsItems(held, statusOf(held)).at(-1)?.isVisible?.();
  };
  const states = [{}, { sim_installed_at: null }, { canceled_at: '2026-03-03T12:00:00Z' }];
  expect(states.map(hasSince)).toEqual([true, false, false]);
  expect(getDetailsItems({ ...subscription, phone_number: undefined }, 'active')).toEqual([]);
});
