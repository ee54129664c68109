import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { BaseText } from './BaseText.web';

const HEADING = { accessibilityRole: 'header' } as const;
const CENTERED = { style: { textAlign: 'center' } } as const;
const LINK = <Text key="link">{'our terms'}</Text>;

// Browsers take a balanced text for one that may break, whatever else is said of its lines.
test.each<[string, boolean, TextProps, ReactNode?]>([
  ['a heading', true, HEADING],
  ['a heading of one line', false, { ...HEADING, numberOfLines: 1 }],
  ['text in the middle', true, CENTERED],
  ['a name in the middle of a tile', false, { ...CENTERED, numberOfLines: 1 }],
  ['a sentence that a link ends', true, CENTERED, ['See ', LINK, '.']],
  ['text at the side', false, {}],
])('%s is balanced: %s', async (_, isBalanced, props, words = 'Some words') => {
  await render(<BaseText {...props}>{words}</BaseText>);
  const styles: unknown[] = [screen.root?.props.style].flat(3);
  expect(styles.some((style) => style && 'textWrap' in (style as object))).toBe(isBalanced);
});
