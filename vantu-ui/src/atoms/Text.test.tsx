import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { renderInKit } from '../testing/renderInKit';
import { TYPOGRAPHY } from '../theme/typography';
import { Text } from './Text';

const styleOf = (element: { props: { style?: unknown } }) =>
  StyleSheet.flatten(element.props.style as object) as Record<string, unknown>;

test('never grows with the system font size, nor do its emoji', async () => {
  await renderInKit(
    <>
      <Text testID="text">Paid</Text>
      <Text testID="text">{'Paid \u{1F4B8}'}</Text>
    </>,
  );
  const texts = screen.getAllByTestId('text');
  expect(texts.map((text) => text.props.allowFontScaling)).toEqual(texts.map(() => false));
});

test('draws emoji smaller than the letters around them', async () => {
  await renderInKit(<Text variant="title-m-bold">{'Paid \u{1F4B8}'}</Text>);
  const { fontSize } = TYPOGRAPHY['title-m-bold'];
  expect(styleOf(screen.getByText('Paid '))).toMatchObject({ fontSize });
  expect(styleOf(screen.getByText('\u{1F4B8}'))).toMatchObject({ fontSize: fontSize - 5 });
});

test('its placeholder is as tall as its lines, whatever height is asked for', async () => {
  await renderInKit(
    <Text
      variant="body-s-regular"
      numberOfLines={3}
      skeleton
      skeletonOptions={{ testID: 'skeleton', height: 5, borderRadius: 8 }}
    />,
  );
  const { lineHeight } = TYPOGRAPHY['body-s-regular'];
  expect(styleOf(screen.getByTestId('skeleton'))).toMatchObject({
    height: lineHeight * 3,
    borderRadius: 8,
  });
});

test('a colour the theme lacks leaves the text drawn without it', async () => {
  await renderInKit(<Text color={'fromTheServer' as 'white'}>text</Text>);
  expect(screen.getByText('text')).toBeTruthy();
});
