import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { useCreditCardUserFeatures } from '@/domain/creditCard/useCreditCardAccount';
import { useCreditCards } from '@/domain/creditCard/useCreditCards';
import { CreditCardDetailsScreen } from './CreditCardDetailsScreen';

jest.mock('@react-navigation/elements', () => ({ useHeaderHeight: () => 0 }));
jest.mock('@/domain/creditCard/useCreditCardAccount', () => ({
  useCreditCardUserFeatures: jest.fn(),
}));
jest.mock('@/domain/creditCard/useCreditCards', () => ({ useCreditCards: jest.fn() }));
jest.mock('./Cards', () => ({ Cards: () => null }));

test('a card whose account failed to load is loaded again, not shown as one that can’t be frozen', async () => {
  const loaded = { isError: false, isFetching: false, refetch: jest.fn() };
  const failed = { isError: true, isFetching: false, refetch: jest.fn() };
  jest.mocked(useCreditCards).mockReturnValue({ ...loaded, cards: [] } as never);
  jest.mocked(useCreditCardUserFeatures).mockReturnValue(failed as never);
  await renderInKit(<CreditCardDetailsScreen route={{ params: {} } as never} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(failed.refetch).toHaveBeenCalledTimes(1);
  expect(loaded.refetch).not.toHaveBeenCalled();
});
