/*
 * Checks that the form and the manual setup both offer a retry while the pocket list is
 * incomplete, and show the account number once a retry brings it. The cases run against a real
 * store, with only the network, session and analytics replaced.
 */
import { screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { PocketType } from '@/domain/banking/endpoints';
import { DirectDepositManualSetup } from './DirectDepositWays';
import { DirectDepositSendPDFFormScreen } from './form/DirectDepositSendPDFFormScreen';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/analytics/AnalyticsProvider');

/**
 * Left without numbers on purpose: alone it is an account whose numbers haven't followed yet, and
 * the retry spreads them in.
 */
const checking = {
  pocket_id: 'checking',
  name: 'Checking',
  type: PocketType.Spending,
  is_default: true,
};
const numbers = { account_number: '123456789012', routing_number: '084009519' };

test.each<[string, string, object[], ReactElement]>([
  ['the form', 'the account', [], <DirectDepositSendPDFFormScreen key="" />],
  ['the form', 'its numbers', [checking], <DirectDepositSendPDFFormScreen key="" />],
  ['what payroll asks for', 'the account', [], <DirectDepositManualSetup key="" testID="" />],
  [
    'what payroll asks for',
    'its numbers',
    [checking],
    <DirectDepositManualSetup key="" testID="" />,
  ],
])('%s can be asked for again while the list lacks %s', async (_, __, early, page) => {
  // The fake fetch reads this variable at each request, so assigning it before the press changes
  // what the retry receives.
  let pockets = early;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const { pathname } = new URL((request as Request).url);
    // Other paths get a profile, without which the form would never build its sheet.
    return Response.json(
      pathname.endsWith('/pockets') ? pockets : { first_name: 'Ann', last_name: 'Lee' },
    );
  });
  await renderInKit(<Provider store={createStore()}>{page}</Provider>);
  const retry = await screen.findByText('Try again');
  pockets = [{ ...checking, ...numbers }];
  await userEvent.press(retry);
  // More than one element may carry the number in its label, so the first match is enough.
  expect((await screen.findAllByLabelText(/123456789012/))[0]).toBeVisible();
});
