import { act, render } from '@testing-library/react-native';
import { VectorPlayer } from './VectorPlayer.web';

const mockPlayers: { path?: string; destroy: jest.Mock }[] = [];
jest.mock('lottie-web/build/player/lottie_light', () => ({
  __esModule: true,
  default: {
    loadAnimation: ({ path }: { path?: string }) => {
      const player = { path, isLoaded: false, addEventListener: jest.fn(), destroy: jest.fn() };
      mockPlayers.push(player);
      return player;
    },
  },
}));

test('an animation that is replaced while it loads doesn’t stay beside the next', async () => {
  const page = await render(<VectorPlayer source="/first.json" />);
  await act(async () => {});
  await page.rerender(<VectorPlayer source="/second.json" />);
  await act(async () => {});
  expect(mockPlayers.map(({ path, destroy }) => [path, destroy.mock.calls.length])).toEqual([
    ['/first.json', 1],
    ['/second.json', 0],
  ]);
});
