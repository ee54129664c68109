import { render, screen } from '@testing-library/react-native';
import { VantuUIProvider } from 'vantu-ui/provider/VantuUIProvider';
import { SplashScreen } from './SplashScreen';

test.each([
  ['2025-09-06T23:59:59', false],
  ['2025-09-07T00:00:00', true],
  ['2025-09-08T00:00:00', false],
])('on %s the picture of the special day shows: %s', async (now, isShown) => {
  jest.useFakeTimers({ now: new Date(now), doNotFake: ['setImmediate', 'queueMicrotask'] });
  await render(<SplashScreen />, {
    wrapper: ({ children }) => (
      <VantuUIProvider config={{ analytics: '__UNSAFE-inherit' }}>{children}</VantuUIProvider>
    ),
  });
  expect(screen.queryByTestId('splash-screen-image') !== null).toBe(isShown);
  jest.useRealTimers();
});
