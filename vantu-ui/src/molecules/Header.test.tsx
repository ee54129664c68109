/*
 * Renders `Header` with different props and checks by test id which of its three lines appear.
 */
import { screen } from '@testing-library/react-native';
import { Text } from '../atoms/Text';
import { renderInKit } from '../testing/renderInKit';
import { Header } from './Header';

const LINES = ['eyebrow', 'title', 'subheader'] as const;

test.each([
  ['all lines while loading', { skeleton: true }, ['eyebrow', 'title', 'subheader']],
  [
    'the lines named',
    { skeleton: true, skeletonLabels: ['eyebrow', 'title'] },
    ['eyebrow', 'title'],
  ],
  [
    'given lines beside loading ones',
    { skeleton: true, skeletonLabels: ['title'], subheader: 'Today' },
    ['title', 'subheader'],
  ],
  ['only what is given', { title: '$5.00' }, ['title']],
  ['a title of its own', { customTitle: <Text>Mine</Text>, title: '$5.00' }, []],
] as const)('a header shows %s', async (_, props, lines) => {
  await renderInKit(<Header {...props} testID="header" />);
  // Filtering `LINES` fixes the order, so expected lists must run from eyebrow to subheader. The
  // last case is empty because a `customTitle` comes without the `header-title` id.
  expect(LINES.filter((line) => screen.queryByTestId(`header-${line}`))).toEqual(lines);
});
