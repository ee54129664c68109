import { screen } from '@testing-library/react-native';
import { renderInKit } from '../testing/renderInKit';
import { type ComparisonColumn, ComparisonTable } from './ComparisonTable';

const column = (...cells: ComparisonColumn['cells']): ComparisonColumn => ({
  label: 'Ours',
  cells,
});
const show = (rowLabels: string[], columns: ComparisonColumn[]) =>
  renderInKit(<ComparisonTable rowLabels={rowLabels} columns={columns} testID="table" />);

test('a value says what it is the value of, and only yes and no are drawn', async () => {
  await show(['No fee', 'Minimum'], [column(true, 'true')]);
  expect(screen.getByLabelText('No fee, Ours, Yes')).toBeTruthy();
  expect(screen.getByTestId('table-row-0-column-0-icon')).toBeTruthy();
  expect(screen.getByTestId('table-row-1-column-0-text')).toHaveTextContent('true');
});

test.each([
  ['a value too few', [column(true)], 'All columns must be the same length'],
  ['four columns', Array(4).fill(column(true, false)), 'No more than 3 columns allowed'],
  ['both', Array(4).fill(column(true)), 'All columns must be the same length'],
])('a table with %s is a mistake of who draws it', async (_case, columns, message) => {
  const complaint = jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(show(['No fee', 'Minimum'], columns)).rejects.toThrow(message);
  complaint.mockRestore();
});
