import { buildPointsTileProps, buildRewardsTileProps, getEarnings } from './getEarnings';

test('a row tells what it earned in all, and nothing where that is nothing', () => {
  const row = {
    reward: { amount: 5 },
    rewards: [{ amount: 0.1 }, { amount: 0.2 }, { percentage: 0.05 }],
    points: [{ payout: 1000 }, { payout: 200 }, {}],
  };
  const read = (fields: Partial<typeof row>) =>
    getEarnings({ rewards: buildRewardsTileProps(fields), points: buildPointsTileProps(fields) });
  expect(read(row).map(({ text }) => text)).toEqual(['$0.30 cash back', '+1,200 points']);
  expect(read({ rewards: [], points: [{ payout: 0 }] })).toEqual([]);
});
