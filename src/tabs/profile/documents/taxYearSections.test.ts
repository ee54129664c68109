import { convertTaxDocumentsToYearSections } from './taxYearSections';

const documentsOf = (...years: number[]) =>
  years.map((tax_year, index) => ({
    document_id: String(index),
    document_type: '1099-INT',
    tax_year,
    url: '',
  }));

afterEach(() => jest.useRealTimers());

test.each([
  ['2025-10-15T12:00', [2025, 2024, 2023], ['2025_UPCOMING', '2024_DOCS', '2023_DOCS']],
  ['2025-03-15T12:00', [], ['2024_EMPTY', '2023_EMPTY']],
  ['2024-07-01T12:00', [2024], ['2023_EMPTY']],
  ['2026-09-30T00:00', [], ['2025_EMPTY', '2024_EMPTY', '2023_EMPTY']],
  ['2026-09-30T00:01', [2024], ['2026_UPCOMING', '2025_EMPTY', '2024_DOCS', '2023_EMPTY']],
  [
    '2031-12-01T12:00',
    [2023, 2024],
    [
      '2031_UPCOMING',
      ...[2030, 2029, 2028, 2027, 2026, 2025].map((year) => `${year}_EMPTY`),
      '2024_DOCS',
    ],
  ],
])('on %s with documents of %p', (now, years, ids) => {
  jest.useFakeTimers({ now: new Date(now) });
  const sections = convertTaxDocumentsToYearSections(documentsOf(...years));
  expect(sections.flatMap(({ data }) => data.map(({ id }) => id))).toEqual(ids);
});

test('a year keeps its documents in their order and says when the next ones come', () => {
  jest.useFakeTimers({ now: new Date('2025-10-15T12:00') });
  const docs = documentsOf(2024, 2024);
  const [upcoming, last] = convertTaxDocumentsToYearSections(docs);
  expect(upcoming?.data[0]).toMatchObject({ date: 'January 31st, 2026' });
  expect(last).toEqual({ title: '2024', data: [{ type: 'DOCS', id: '2024_DOCS', docs }] });
});
