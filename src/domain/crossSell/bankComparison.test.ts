import { getComparedBanks } from './bankComparison';

test('ours comes first, and a bank that lacks a value is left out', () => {
  const bank = (name: string, values: boolean[], is_ours = false) => ({ name, values, is_ours });
  const banks = [
    bank('A', [true, false]),
    bank('B', [true]),
    bank('C', [false, false]),
    bank('D', [true, true]),
    bank('Ours', [true, true], true),
  ];
  const compared = getComparedBanks({ features: ['No fee', 'Early pay'], banks });
  expect(compared.map(({ name }) => name)).toEqual(['Ours', 'A', 'C']);
  expect(getComparedBanks({})).toEqual([]);
});
