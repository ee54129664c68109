import { render, screen } from '@testing-library/react-native';
import { App } from './App';

test('shows lazily loaded content', async () => {
  await render(<App />);
  expect(await screen.findByText('lazy')).toBeTruthy();
});
