/*
 * Checks which parts the right end draws for each kind and how the counter counts, by rendering
 * them and reading test ids, text and colour.
 */
import { screen } from '@testing-library/react-native';
import { renderInKit } from '../../testing/renderInKit';
import { VANTU_THEME_CONFIG } from '../../theme/vantuThemeConfig';
import { CharacterCounter, TextInputRightNode } from './TextInputRightNode';

const { colors } = VANTU_THEME_CONFIG;
/**
 * The button and its icon share the prefix given as testID, here f.
 */
const clearButton = ['f-clear-button', 'f-clear-icon'];

test.each([
  ['nothing', {}, []],
  ['the clear button', { showClearInputButton: true }, clearButton],
  ['only a chevron', { type: 'Chevron', showClearInputButton: true }, ['f-chevron-icon']],
  ['a chevron that points down', { type: 'ChevronDown' }, ['f-chevron-down-icon']],
  ['no counter without a limit', { type: 'CharacterCounter', showClearInputButton: true }, []],
  [
    'a counter and the clear button',
    { type: 'CharacterCounter', maxLength: 9, showClearInputButton: true },
    ['f-character-counter', ...clearButton],
  ],
  ['a link', { type: 'Edit', showClearInputButton: true }, ['f-link-link', 'f-link-text']],
] as const)('the right end shows %s', async (_, props, parts) => {
  await renderInKit(<TextInputRightNode {...props} testID="f" />);
  // The list must match in order too, so a part too many, such as a clear button beside a chevron,
  // fails the test.
  expect(screen.queryAllByTestId(/^f-/).map((part) => part.props.testID)).toEqual(parts);
});

test.each([
  [undefined, '0/4', colors.contentSecondary],
  ['abcd', '4/4', colors.accentE],
  ['abcde', '5/4', colors.contentSecondary],
  ['👍👍', '4/4', colors.accentE],
])('the counter of %j reads %s', async (value, text, color) => {
  // Length is counted in UTF-16 units: each thumb takes two, hence 4/4 for two of them.
  await renderInKit(<CharacterCounter value={value} maxLength={4} />);
  expect(screen.getByText(text)).toHaveStyle({ color });
});
