/*
 * Checks that the bold part and the suffix come out as one name, both in the accessibility label
 * and in the drawn text.
 */
import { screen } from '@testing-library/react-native';
import { renderInKit } from '../testing/renderInKit';
import { ProductDualText } from './ProductDualText';

test.each([
  ['tamlo', 'credit builder', 'tamlo credit builder'],
  ['tamlo', undefined, 'tamlo'],
  ['', 'cash', 'cash'],
])('%j with %j reads as one name without stray gaps', async (text, textSuffix, name) => {
  await renderInKit(<ProductDualText text={text} textSuffix={textSuffix} testID="name" />);
  expect(screen.getByLabelText(name)).toBeTruthy();
  // The drawn text is `aria-hidden`, so the query finds it only with `includeHiddenElements`.
  expect(screen.getByTestId('name-text', { includeHiddenElements: true })).toHaveTextContent(name);
});
