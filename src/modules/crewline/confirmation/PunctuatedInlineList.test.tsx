import { render } from '@testing-library/react-native';
import { VantuUIProvider } from 'vantu-ui/provider/VantuUIProvider';
import { PunctuatedInlineList } from './PunctuatedInlineList';

test.each([
  ['A', undefined, 'A'],
  ['AB', undefined, 'A and B'],
  ['ABC', undefined, 'A, B, and C'],
  ['ABCD', ';', 'A; B; C; and D'],
])('%s with the delimiter %s reads "%s"', async (letters, delimiter, sentence) => {
  const { getByText } = await render(
    <VantuUIProvider config={{ analytics: '__UNSAFE-inherit' }}>
      <PunctuatedInlineList
        items={[...letters]}
        delimiter={delimiter}
        renderItem={(letter) => letter}
      />
    </VantuUIProvider>,
  );
  expect(getByText(sentence)).toBeTruthy();
});
