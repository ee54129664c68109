/*
 * Runs the link opener inside a real navigator with a home and a web-view screen. The tests can
 * thus watch both what reaches the link router and which screen comes up.
 */
import { NavigationContainer, type ParamListBase, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Linking, Text } from 'react-native';
import { followLink, setLinkRouter } from './linkRouter';
import { useOpenLink } from './useOpenLink';

const Stack = createNativeStackNavigator<ParamListBase>();

/**
 * Prints the route's parameters as JSON, so a test can find the address and the analytics name as
 * text on the screen.
 */
const ShownParams = () => <Text>{JSON.stringify(useRoute().params)}</Text>;

const OnScreen = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Home">{() => children}</Stack.Screen>
      <Stack.Screen name="WebView" component={ShownParams} />
    </Stack.Navigator>
  </NavigationContainer>
);

/**
 * The opener is called inside `act`, so the navigation it causes has been rendered once the
 * promise resolves.
 */
async function renderOpener(options?: Parameters<typeof useOpenLink>[0]) {
  const { result } = await renderHook(() => useOpenLink(options), { wrapper: OnScreen });
  return (link: string) => act(() => result.current(link));
}

// The router is kept outside React and would otherwise still be set in the next test.
afterEach(() => setLinkRouter(undefined));

test('the app’s own links go to whoever knows where they lead', async () => {
  const follow = jest.fn();
  setLinkRouter({ canHandle: (path) => path.startsWith('/link/home'), follow });
  await (await renderOpener())('https://link.tamlo.example/link/home?from=mail');
  expect(follow.mock.calls).toEqual([['/link/home?from=mail']]);
});

// Only the newest waiting link is kept: the second replaces the first, the first router set takes
// it, and the router set after that finds nothing to follow.
test('a link that comes before the app can follow it is kept, and followed once', () => {
  const follow = jest.fn();
  followLink('/link/first');
  followLink('/link/second');
  setLinkRouter({ canHandle: () => true, follow });
  setLinkRouter({ canHandle: () => true, follow });
  expect(follow.mock.calls).toEqual([['/link/second']]);
});

test('a web page opens in its screen only with a name for analytics', async () => {
  const url = 'https://web.vantu.example/disputes/42';
  await (await renderOpener())(url);
  expect(screen.queryByText(/disputes/)).toBeNull();

  await (await renderOpener({ webviewTrackNamePrefix: 'GenerateDispute' }))(url);
  expect(screen.getByText(/"trackNamePrefix":"GenerateDispute"/)).toBeOnTheScreen();
});

test('outside the app only web addresses open', async () => {
  // The mock must return a promise, because the opener attaches a `catch` to the result.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const open = await renderOpener();
  for (const link of ['javascript:alert(1)', 'intent://pay#Intent;end', 'file:///etc/hosts']) {
    await open(link);
  }
  expect(openURL).not.toHaveBeenCalled();
  await open('https://stores.example/map');
  expect(openURL).toHaveBeenCalledWith('https://stores.example/map');
});
