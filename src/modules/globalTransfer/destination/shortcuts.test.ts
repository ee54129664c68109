import type {
  GlobalTransferCountry,
  GlobalTransferShortcut,
} from '@/domain/globalTransfer/endpoints';
import { makeGlobalTransferShortcutsItems } from './shortcuts';

const mexico: GlobalTransferCountry = {
  code: 'MEX',
  name: 'Mexico',
  emoji: '🇲🇽',
  default_currency: 'MXN',
  requires_subdivision_code: false,
};
const toAna = {
  type: 'RECENT_RECIPIENT',
  receiver: { first_name: 'Ana', last_name: 'Luna' },
  destination_country_code: 'MEX',
  send_amount: { value: 20, currency_code: 'USD' },
  receive_currency_code: 'MXN',
  service_option_code: 'WILL_CALL',
} as const;
const common = {
  type: 'COMMON_COUNTRY',
  display_name: 'Mexico',
  emoji: '🇲🇽',
  code: 'MEX',
} as const;

test('what can’t be sent to, or isn’t known to this version, is left out', () => {
  const shortcuts = [
    { type: 'RECENT_GROUP', destination_country_code: 'MEX' },
    { ...toAna, destination_country_code: 'ATL' },
    toAna,
    common,
    { type: 'SOMETHING_NEW' },
  ] as GlobalTransferShortcut[];
  const items = makeGlobalTransferShortcutsItems(shortcuts, [mexico]);
  expect(items.map(({ name, country }) => [name, country])).toEqual([
    ['Ana', mexico],
    ['Mexico', mexico],
  ]);
  expect(items[0]?.known?.amount).toEqual({ quoteBy: 'SEND_AMOUNT', value: 20, currency: 'MXN' });
});
