/*
 * Pins down the reported names as a table of route, params and result. It covers fixed names,
 * names built from params, and the routes that keep their own name because a param is missing or
 * unknown.
 */
import { analyticsNameForRoute } from './analyticsNameForRoute';

// For the selector sheets it counts whether isRecurrent is present, not just its value: false
// still gives 'AddMoneyChooseABankSheet', while leaving it out gives the route's own name, as does
// the unknown type 'by-pigeon'.
test.each([
  ['Balance', undefined, 'Home'],
  ['ReferralModal', undefined, 'Referral'],
  ['Discover', undefined, 'Discover'],
  ['WebViewScreen', undefined, 'WebView'],
  ['WebViewScreen', { trackNamePrefix: 'SupportChat' }, 'SupportChatWebView'],
  [
    'TransferAccountSelectorSheet',
    { isRecurrent: true, transferType: 'pocket-to-debit-card' },
    'RecurringTransferMoneyChooseADebitCardSheet',
  ],
  [
    'TransferAccountSelectorSheet',
    { isRecurrent: false, transferType: 'external-to-pocket' },
    'AddMoneyChooseABankSheet',
  ],
  [
    'TransferAccountSelectorSheet',
    { isRecurrent: true, transferType: 'by-pigeon' },
    'TransferAccountSelectorSheet',
  ],
  [
    'TransferAccountSelectorSheet',
    { transferType: 'pocket-to-external' },
    'TransferAccountSelectorSheet',
  ],
  [
    'TransferSourceSelectorSheet',
    { isRecurrent: true, closeOnSelect: true },
    'RecurringInitialTransferSourceSelectorSheet',
  ],
  ['TransferSourceSelectorSheet', { isRecurrent: true }, 'TransferSourceSelectorSheet'],
  ['AddMoney', { isRecurrent: true }, 'RecurringAddMoney'],
  ['AddMoney', undefined, 'AddMoney'],
])('%s with %j is reported as %s', (name, params, expected) => {
  expect(analyticsNameForRoute({ name, params })).toBe(expected);
});
