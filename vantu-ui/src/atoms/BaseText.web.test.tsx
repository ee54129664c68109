import { render, screen } from '@testing-library/react-native';
import { createElement, Fragment, type ReactNode } from 'react';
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

const group = (...words: ReactNode[]) => createElement(Fragment, { key: 'group' }, ...words);

// Where a browser translates the page, React can't change or take away bare words beside an element.
test.each<[string, ReactNode[], string[]]>([
  ['beside a link', ['See ', LINK, '.'], ['<See >', '<our terms>', '<.>']],
  ['beside words and a link', [false, 'Step ', 1, LINK, 2], ['<Step 1>', '<our terms>', '<2>']],
  ['in a group', [1, group(' of ', LINK), null], ['<1>', '< of >', '<our terms>']],
  ['with nothing else', ['Pay ', 5, group(' today', null), false], ['Pay 5 today']],
])('words %s share an element, unless they are all there is', async (_, words, parts) => {
  await render(<BaseText>{words}</BaseText>);
  const children = screen.root?.children ?? [];
  expect(
    children.map((part) => (typeof part === 'string' ? part : `<${part.children.join('')}>`)),
  ).toEqual(parts);
});
