import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { MarkdownText } from './MarkdownText';
import { getPlainText, isMarkdownFormat } from './markdown';

it('draws what a text is made of', async () => {
  const text = '## Fees\nNone, **ever**.\nPromised\n\n3. First\n4. *Second* \\* & ~~third~~';
  await renderInKit(<MarkdownText testID="text">{text}</MarkdownText>);
  expect(screen.getByRole('header')).toHaveTextContent('Fees');
  expect(screen.getByTestId('text')).toHaveTextContent(
    'FeesNone, ever.\nPromised3.First4.Second * & third',
  );
});

it.each([
  ['> quoted', '> quoted'],
  ['    indented', 'indented'],
  ['![photo](https://a.example/b.png)', '!photo'],
  ['<b>bold</b>', '<b>bold</b>'],
  ['[press](javascript:alert(1))', '[press](javascript:alert(1))'],
])('reads %j as words', async (text, shown) => {
  await renderInKit(<MarkdownText testID="text">{text}</MarkdownText>);
  expect(screen.getByTestId('text')).toHaveTextContent(shown);
});

it('hands on where a pressed link leads', async () => {
  const follow = jest.fn();
  const text = 'See [your **plan**](https://a.example/b?c=1&d=2).';
  await renderInKit(<MarkdownText onLinkPress={follow}>{text}</MarkdownText>);
  await fireEvent.press(screen.getByRole('link', { name: 'your plan, link' }));
  expect(follow).toHaveBeenCalledWith('https://a.example/b?c=1&d=2');
});

it('tells texts from what has nothing to draw', () => {
  expect(['Hi', '', ' \n '].map(isMarkdownFormat)).toEqual([true, false, false]);
});

it.each([
  ['[a](x) and [a](x)', 'a and a'],
  ['[$&](x)', '$&'],
  ['[a](two words) [](x) [b]()', '[a](two words) [](x) [b]()'],
])('says %j as %j', (text, said) => {
  expect(getPlainText(text)).toBe(said);
});
