import type { GlobalTransferServiceOption } from '@/domain/globalTransfer/endpoints';
import { findPreferredServiceOption, keepKnownOffers, whyUnusable } from './offers';

const offer = (service_option_code: string, code?: string, name?: string) =>
  ({
    transaction_id: `${service_option_code} ${code ?? ''}`.trim(),
    service_option_code,
    service_option_routing_code: code,
    service_option_routing_name: name,
  }) as GlobalTransferServiceOption;

const offers = [
  offer('WILL_CALL', 'ANY'),
  offer('BANK_DEPOSIT', 'B1', 'Azul'),
  offer('BANK_DEPOSIT', 'B2', 'Dorado'),
];

type Wanted = { way?: string; code?: string; name?: string };

test.each<[string, Wanted, string | undefined]>([
  ['the same bank', { code: 'B2' }, 'BANK_DEPOSIT B2'],
  ['the same bank under another code', { code: 'B9', name: 'Dorado' }, 'BANK_DEPOSIT B2'],
  ['the first bank for whom any will do', {}, 'BANK_DEPOSIT B1'],
  ['none for whom the bank is gone', { code: 'B9', name: 'Verde' }, undefined],
  ['cash anywhere, whoever pays it out', { way: 'WILL_CALL', code: 'OLD' }, 'WILL_CALL ANY'],
])('a new quote has %s', (_, { way = 'BANK_DEPOSIT', code, name }, expected) => {
  const found = findPreferredServiceOption(offers, {
    service_option_code: way,
    service_option_routing_code: code,
    service_option_routing_name: name,
  });
  expect(found?.transaction_id).toBe(expected);
});

test('a delivery that this version doesn’t know isn’t offered', () => {
  expect(keepKnownOffers([offer('DRONE'), ...offers])).toEqual(offers);
});

test.each([
  [100, 1700, undefined],
  [0.01, 0, 'globalTransferAmountEnteredTooSmallToConvertSubheader'],
  [0, 1, 'globalTransferAmountEnteredTooSmallToConvertSubheader'],
  [1, -3900, 'globalTransferNegativeReceiveAmountSubheader'],
])('of $%d sent, %d arrives: %s', (sent, arriving, reason) => {
  const money = (value: number) => ({ value, currency_code: 'COP' });
  const quoted = {
    ...offer('BANK_DEPOSIT'),
    send_amount: { amount: money(sent) },
    receive_amount: { total: money(arriving) },
  } as GlobalTransferServiceOption;
  expect(whyUnusable(quoted)).toBe(reason);
});
