/*
 * Checks that the button on the explaining page replaces that page with the add-money screen
 * instead of stacking one on the other. Navigation is mocked, so the test looks at the dispatched
 * action and not at a real stack.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { HowToAddMoneyInterstitial } from './HowToAddMoneyInterstitial';

const mockDispatch = jest.fn();
// A fixed key lets the whole payload be compared exactly.
jest.mock('@/platform/createUuid', () => ({ createUuid: () => 'new key' }));
jest.mock('@/components/useAssetUrl', () => ({ useAssetUrl: () => undefined }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ dispatch: mockDispatch }),
}));

test('the way back from adding money leaves out the page that explained it', async () => {
  await renderInKit(<HowToAddMoneyInterstitial />);
  await fireEvent.press(screen.getByRole('button', { name: 'Add money' }));
  expect(mockDispatch).toHaveBeenCalledWith(
    expect.objectContaining({
      type: 'REPLACE',
      payload: {
        name: 'AddMoney',
        params: { transferType: 'debit-card-to-pocket', idempotencyKey: 'new key' },
      },
    }),
  );
});
