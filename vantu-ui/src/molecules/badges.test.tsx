import { screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { renderInKit } from '../testing/renderInKit';
import { AppStoreBadge } from './badges';

test('a badge opens its own store, also on a device that cannot show it', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no store'));
  const { events } = await renderInKit(
    <AppStoreBadge
      showIos={false}
      appleStoreLink="https://apple.example"
      googleStoreLink="https://google.example"
      testID="badge"
    />,
  );
  expect(screen.queryByTestId('badge-apple-app-store-logo')).toBeNull();
  await userEvent.press(screen.getByTestId('badge-google-play-store-logo'));
  expect(openURL).toHaveBeenCalledWith('https://google.example');
  expect(events).toEqual([['AppStoreBadge: Clicked', { store: 'play-store' }]]);
});
