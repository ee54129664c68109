import type { MilestoneName } from '@/core/milestones/endpoints';
import {
  celebrationFromMilestone,
  formatCelebrationButtonForAnalytics,
  mapConfettiType,
  mapProductType,
} from './celebrationFromMilestone';

test.each<[MilestoneName, object | undefined, string | undefined, string | undefined]>([
  ['VANTU_BIRTHDAY', { offerId: 'birthday' }, 'Happy birthday!', 'Turn it on'],
  ['VANTU_ANNIVERSARY', undefined, 'Another year together', 'Done'],
  ['VANTU_BIRTHDAY', { title: 'Cheers' }, 'Cheers', 'Done'],
  ['LOANS_FTUX', { offerId: 'loan' }, undefined, undefined],
])('%s with %j is celebrated as %s', (name, metadata, title, mainButton) => {
  const milestone = { milestone_id: 'm', name, is_celebrated: false, metadata };
  const content = celebrationFromMilestone(milestone)?.dialogContent;
  expect([content?.title, content?.mainButton]).toEqual([title, mainButton]);
});

test('looks are found by the exact name', () => {
  expect([mapConfettiType('Red'), mapConfettiType('red'), mapConfettiType()]).toEqual([
    'red',
    'azure',
    'azure',
  ]);
  expect([mapProductType('VantuPosLoan'), mapProductType('toString')]).toEqual(['Loans', 'Brand']);
  expect(formatCelebrationButtonForAnalytics(' Turn on  autopay ')).toBe('Turnonautopay');
});
