import {
  getStateFromPath,
  type LinkingOptions,
  NavigationContainer,
  type ParamListBase,
  useRoute,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Linking, Text } from 'react-native';
import { DeepLinkingProvider, useDeepLinkingProvider } from './DeepLinkingProvider';
import { useOpenLink } from './useOpenLink';

const Stack = createNativeStackNavigator<ParamListBase>();
const route = jest.fn(getStateFromPath);
const linking: LinkingOptions<ParamListBase> = {
  prefixes: [],
  config: { screens: { Balance: 'link/home' } },
  getStateFromPath: (path, config) => route(path, config),
};

const ShownParams = () => <Text>{JSON.stringify(useRoute().params)}</Text>;

const OnScreen = ({ children }: PropsWithChildren) => (
  <DeepLinkingProvider>
    <NavigationContainer linking={linking}>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => children}</Stack.Screen>
        <Stack.Screen name="Balance" component={ShownParams} />
        <Stack.Screen name="WebView" component={ShownParams} />
      </Stack.Navigator>
    </NavigationContainer>
  </DeepLinkingProvider>
);

async function renderOpener(options?: Parameters<typeof useOpenLink>[0]) {
  const { result } = await renderHook(
    () => ({ openLink: useOpenLink(options), ...useDeepLinkingProvider() }),
    { wrapper: OnScreen },
  );
  const { openLink, isOpeningWithinAppRef } = result.current;
  return { isOpeningWithinAppRef, open: (link: string) => act(() => openLink(link)) };
}

test('while the app routes its own link, the link counts as opened from inside', async () => {
  const { open, isOpeningWithinAppRef } = await renderOpener();
  const marks: boolean[] = [];
  route.mockImplementation((...args) => {
    marks.push(isOpeningWithinAppRef.current);
    return getStateFromPath(...args);
  });
  await open('https://link.tamlo.example/link/home?from=mail');
  expect(screen.getByText('{"from":"mail"}')).toBeOnTheScreen();

  route.mockImplementation(() => {
    throw new Error('no such screen');
  });
  await open('https://link.tamlo.example/link/welcome');
  expect(marks).toEqual([true]);
  expect(isOpeningWithinAppRef.current).toBe(false);
});

test('a web page opens in its screen only with a name for analytics', async () => {
  const url = 'https://web.vantu.example/disputes/42';
  await (await renderOpener()).open(url);
  expect(screen.queryByText(/disputes/)).toBeNull();

  await (await renderOpener({ webviewTrackNamePrefix: 'GenerateDispute' })).open(url);
  expect(screen.getByText(/"trackNamePrefix":"GenerateDispute"/)).toBeOnTheScreen();
});

test('outside the app only web addresses open', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { open } = await renderOpener();
  for (const link of ['javascript:alert(1)', 'intent://pay#Intent;end', 'file:///etc/hosts']) {
    await open(link);
  }
  expect(openURL).not.toHaveBeenCalled();
  await open('https://stores.example/map');
  expect(openURL).toHaveBeenCalledWith('https://stores.example/map');
});
