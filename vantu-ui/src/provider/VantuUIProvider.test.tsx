import { render, renderHook, screen } from '@testing-library/react-native';
import { useTrack } from '../analytics/AnalyticsContext';
import { Text } from '../atoms/Text';
import { renderInKit } from '../testing/renderInKit';
import { useE2ETest } from './E2ETestProvider';
import { VantuUIProvider } from './VantuUIProvider';

const inherit = { analytics: '__UNSAFE-inherit' } as const;

function Tracker() {
  useTrack()('Seen');
  return <Text>{JSON.stringify(useE2ETest())}</Text>;
}

test('an inheriting root gives the theme and leaves the rest to the root around it', async () => {
  const { events } = await renderInKit(
    <VantuUIProvider config={inherit}>
      <Tracker />
    </VantuUIProvider>,
  );
  expect(events[0]?.[0]).toBe('Seen');

  await render(
    <VantuUIProvider config={inherit}>
      <Tracker />
    </VantuUIProvider>,
  );
  expect(screen.getByText(/isE2ETest/)).toBeTruthy();
});

test('test switches that are not given are off', async () => {
  const analytics = { track: () => {}, screen: () => {} } as never;
  const { result } = await renderHook(useE2ETest, {
    wrapper: ({ children }) => (
      <VantuUIProvider config={{ analytics, e2eLaunchArgs: { isE2ETest: true } }}>
        {children}
      </VantuUIProvider>
    ),
  });
  expect(result.current).toEqual({
    isE2ETest: true,
    e2eDetoxPatchInlineLink: false,
    isUnitTest: false,
  });
});
