import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test('only the site that was opened is heard, not where it led on to', async () => {
  const heard = jest.fn();
  await render(
    <WebPage
      url="https://bank.example/confirm?id=1"
      testID="page"
      onMessage={heard}
      renderLoading={() => <Text>Loading</Text>}
    />,
  );
  const post = (url: string, data: string) =>
    fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { url, data } });
  await post('https://bank.example.evil.example/confirm', 'forged');
  await post('https://bank.example/done', 'confirmed');
  expect(heard.mock.calls).toEqual([['confirmed']]);
});
