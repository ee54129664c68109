import { render, screen } from '@testing-library/react-native';
import { AppFailed } from './AppFailed';

jest.mock('./ErrorScreen', () => {
  throw new Error('No network');
});

test('customers read that their money is safe, also where the code of the error screen can’t be had', async () => {
  await render(<AppFailed />);
  expect(screen.getByText(/Your money is safe/)).toBeTruthy();
});
