import type { Shapes } from './shapes';

export const tamloTile: Shapes = [
  ['rect', { x: 2, y: 2, width: 20, height: 20, rx: 6 }],
  ['path', { d: 'M11 6.5v7.7a3.3 3.3 0 0 0 3.3 3.3M8 10h6.3' }],
];

export const crewlineMark: Shapes = [
  ['circle', { cx: 5, cy: 9, r: 2 }],
  ['circle', { cx: 12, cy: 7, r: 2 }],
  ['circle', { cx: 19, cy: 9, r: 2 }],
  ['path', { d: 'M3 17c6-4 12-4 18 0' }],
];

export const fennixMark: Shapes = [
  ['path', { d: 'M4 3.5 9 8h6l5-4.5V13l-8 7.5L4 13z' }],
  ['path', { d: 'M9 13h.01M15 13h.01M11 17h2' }],
];

export const ethereumMark: Shapes = [
  ['path', { d: 'm12 2 6 10-6 3.5L6 12z' }],
  ['path', { d: 'm6.5 15.5 5.5 6.5 5.5-6.5L12 18.7z' }],
];

export const letterGMark: Shapes = [['path', { d: 'M12.5 12H20a8 8 0 1 1-2.6-5.9' }]];

export const rewardsBadge: Shapes = [
  ['circle', { cx: 12, cy: 12, r: 10 }],
  ['path', { d: 'm12 7 1.5 3.2 3.5.4-2.6 2.4.7 3.5L12 14.8l-3.1 1.7.7-3.5L7 10.6l3.5-.4z' }],
];
