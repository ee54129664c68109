import { screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { PocketType } from '@/domain/banking/endpoints';
import { DirectDepositSendPDFFormScreen } from './DirectDepositSendPDFFormScreen';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/analytics/AnalyticsProvider');

const checking = {
  pocket_id: 'checking',
  name: 'Checking',
  type: PocketType.Spending,
  is_default: true,
};
const numbers = { account_number: '123456789012', routing_number: '084009519' };

test.each([
  ['the account', []],
  ['its numbers', [checking]],
])('a list that lacks %s is read anew on request, until the form is there', async (_, early) => {
  let pockets: object[] = early;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const { pathname } = new URL((request as Request).url);
    return Response.json(
      pathname.endsWith('/pockets') ? pockets : { first_name: 'Ann', last_name: 'Lee' },
    );
  });
  await renderInKit(
    <Provider store={createStore()}>
      <DirectDepositSendPDFFormScreen />
    </Provider>,
  );
  const retry = await screen.findByText('Try again');
  pockets = [{ ...checking, ...numbers }];
  await userEvent.press(retry);
  expect(await screen.findByLabelText(/Ann Lee.*123456789012/)).toBeVisible();
});
