/*
 * Checks how holdings are valued over a chart's range and how sales use them up. The asset comes
 * from the catalogue and the time is fixed, so the points can be counted by hand.
 */
import { expect, test } from '@jest/globals';
import type { ChartRange } from '@/domain/marketData/endpoints';
import { type Asset, findAsset } from './assets.ts';
import { amountOf, type Holding, paidFor, trade, worthOver } from './holdings.ts';

/**
 * Seven minutes past a quarter: the last close is of 15:00, so a purchase a minute ago has only
 * its own point and that of now.
 */
const NOW = Date.UTC(2026, 5, 1, 15, 7);
const HOUR = 3_600_000;
const asset = findAsset('GRV') as Asset;

const worthOf = (holding: Holding, range: ChartRange) =>
  worthOver([{ asset, holding, price: asset.now }], NOW, range);

test.each([
  ['a minute', 60_000, 2],
  ['five hours', 5 * HOUR, 20],
])('what was bought %s ago is worth what it cost at first, in every range', (_, age, points) => {
  const holding = [{ at: NOW - age, amount: 2, paid: 17_000 }];
  for (const range of ['1d', '1w', '1m', '1y', 'all'] as const) {
    const worth = worthOf(holding, range);
    expect(worth[0]).toEqual({ time: NOW - age, cents: 17_000 });
    expect(worth.at(-1)).toEqual({ time: NOW, cents: 2 * asset.now });
    expect(worth.length).toBeGreaterThanOrEqual(points);
  }
});

test('what was bought since a range began has gained nothing before', () => {
  const older = { at: NOW - 900 * 24 * HOUR, amount: 1, paid: 5000 };
  const [before] = worthOf([older], '1w');
  const [after] = worthOf([{ at: NOW - HOUR, amount: 3, paid: 26_000 }, older], '1w');
  expect(after?.cents).toBe((before?.cents ?? 0) + 26_000);
});

test('the oldest are sold first, and to the last decimal', () => {
  const holdings = new Map<string, Holding>();
  const move = (amount: number, paid: number) => trade(holdings, 'GRV', { at: NOW, amount, paid });
  const left = () => [amountOf(holdings.get('GRV')), paidFor(holdings.get('GRV') ?? [])];
  move(0.1, 1000);
  move(0.2, 4000);
  // Of the 0.2 bought last, 0.1 is left, with half of its cost: 4000 * 0.1 / 0.2 = 2000.
  move(-0.2, 3900);
  expect(left()).toEqual([0.1, 2000]);
  move(-0.1, 2100);
  expect(holdings.size).toBe(0);
});
