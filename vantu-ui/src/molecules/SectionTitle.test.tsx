import { screen } from '@testing-library/react-native';
import { Text } from '../atoms/Text';
import { renderInKit } from '../testing/renderInKit';
import { SectionTitle, SectionTitleRightLabel } from './SectionTitle';

test.each([
  ['tiny', 'RECENT'],
  ['small', 'Recent'],
] as const)('a %s title reads %s', async (size, title) => {
  await renderInKit(<SectionTitle size={size} title="Recent" />);
  expect(screen.getByRole('header')).toHaveTextContent(title, { exact: true });
});

test('only a label of its own kind or a text may stand at its end', async () => {
  await renderInKit(
    <SectionTitle title="Goals" rightNode={<SectionTitleRightLabel label="2" />} />,
  );
  await renderInKit(<SectionTitle title="Goals" rightNode="3" />);
  expect(screen.getByText('3')).toBeTruthy();
  jest.spyOn(console, 'error').mockImplementation();
  await expect(
    renderInKit(<SectionTitle title="Goals" rightNode={<Text>4</Text>} />),
  ).rejects.toThrow('SectionTitle: rightNode must be a SectionTitleRightLabel, received Text');
});
