/*
 * Checks how `LoaderDots` passes from its opening animation to the looping one, with the player
 * replaced by a mock that records its props.
 */
import { act, screen } from '@testing-library/react-native';
import { renderInKit } from '../testing/renderInKit';
import { LoaderDots } from './LoaderDots';

const mockPlayer = jest.fn((_props: { loop: boolean; onAnimationFinish: () => void }) => null);
// Jest hoists this call above the constant, so `mockPlayer` is read inside the arrow function, at
// render.
jest.mock('../atoms/VectorPlayer', () => ({
  VectorPlayer: (props: Parameters<typeof mockPlayer>[0]) => mockPlayer(props),
}));

test('the dots come up once, then go on until they are taken away', async () => {
  await renderInKit(<LoaderDots size={20} testID="dots" />);
  expect(screen.getByTestId('dots')).toBeTruthy();
  const start = mockPlayer.mock.lastCall?.[0];
  expect(start?.loop).toBe(false);
  // Nothing plays here, so the test itself reports the end.
  await act(() => start?.onAnimationFinish());
  expect(mockPlayer.mock.lastCall?.[0].loop).toBe(true);
});
