import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import { CreditCardDetailsScreen } from './CreditCardDetailsScreen';

jest.mock('@/domain/creditCard/useCreditCardAccount', () => ({
  useCreditCardUserFeatures: jest.fn(),
}));
jest.mock('@/domain/creditCard/useCreditCards', () => ({ useCreditCards: jest.fn() }));
jest.mock('./Cards', () => ({
  Cards: () => jest.requireActual('react').createElement('Cards', { testID: 'cards' }),
}));

test('a card whose account failed to load isn’t shown as one that can’t be frozen', async () => {
  const loaded = { isError: false, isFetching: false };
  const failed = { isError: true, isFetching: false };
  jest.mocked(useCreditCards).mockReturnValue({ ...loaded, cards: [] } as never);
  jest.mocked(useCreditCardUserFeatures).mockReturnValue(failed as never);
  await renderInKit(
    <Provider store={createStore()}>
      <CreditCardDetailsScreen route={{ params: {} } as never} />
    </Provider>,
  );
  expect(screen.getByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  expect(screen.queryByTestId('cards')).toBeNull();
});
