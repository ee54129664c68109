import type { Shapes } from './shapes';

export interface Wordmark {
  shapes: Shapes;
  width: number;
  height: number;
}

export const vantuWordmark: Wordmark = {
  width: 79.5,
  height: 24,
  shapes: [
    ['path', { d: 'M2 8.5 7.5 21.5 13 8.5' }],
    ['path', { d: 'M31.5 15a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0' }],
    ['path', { d: 'M31.5 8.5v13' }],
    ['path', { d: 'M37 21.5v-13' }],
    ['path', { d: 'M37 14a5.5 5.5 0 0 1 11 0v7.5' }],
    ['path', { d: 'M56.5 3.5v13.5a4.5 4.5 0 0 0 4.5 4.5' }],
    ['path', { d: 'M53.5 8.5h7.5' }],
    ['path', { d: 'M66.5 8.5V16a5.5 5.5 0 0 0 11 0' }],
    ['path', { d: 'M77.5 8.5v13' }],
  ],
};

export const tamloWordmark: Wordmark = {
  width: 77.5,
  height: 24,
  shapes: [
    ['path', { d: 'M5 3.5v13.5a4.5 4.5 0 0 0 4.5 4.5' }],
    ['path', { d: 'M2 8.5h7.5' }],
    ['path', { d: 'M28 15a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0' }],
    ['path', { d: 'M28 8.5v13' }],
    ['path', { d: 'M33.5 21.5v-13' }],
    ['path', { d: 'M33.5 13a4.5 4.5 0 0 1 9 0v8.5' }],
    ['path', { d: 'M42.5 13a4.5 4.5 0 0 1 9 0v8.5' }],
    ['path', { d: 'M57 2.5v19' }],
    ['path', { d: 'M75.5 15a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0' }],
  ],
};
