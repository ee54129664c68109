import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { DocumentPage } from './DocumentPage';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test('the page is as tall as the document, and long enough until that is known', async () => {
  await render(<DocumentPage html="<p>Terms</p>" title="Terms" testID="page" />);
  const heightAfter = async (data: string) => {
    await fireEvent(screen.getByTestId('page'), 'message', { nativeEvent: { data } });
    return StyleSheet.flatten(screen.getByTestId('page').props.style).height;
  };
  expect(await heightAfter('912')).toBe(912);
  expect(await heightAfter('0')).toBe(4000);
  expect(await heightAfter('no number')).toBe(4000);
});
