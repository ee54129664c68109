import type { Shapes } from './shapes';

export interface Wordmark {
  shapes: Shapes;
  width: number;
  height: number;
}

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

/** The partner that lends. */
export const vostrelWordmark: Wordmark = {
  width: 85.5,
  height: 24,
  shapes: [
    ['path', { d: 'M2 8.5l5 13 5-13' }],
    ['path', { d: 'M27.5 15a6.5 6.5 0 1 1-13 0 6.5 6.5 0 0 1 13 0' }],
    [
      'path',
      {
        d: 'M40 10.5c-1-1.3-2.5-2-4.2-2-2.4 0-4 1.2-4 3.1 0 4.4 8.6 2 8.6 6.6 0 2-1.8 3.3-4.4 3.3-2 0-3.7-.8-4.7-2.2',
      },
    ],
    ['path', { d: 'M46.5 3.5v13.5a4.5 4.5 0 0 0 4.5 4.5M44 8.5h7' }],
    ['path', { d: 'M56 21.5v-13M56 13.5a5 5 0 0 1 5.5-5' }],
    ['path', { d: 'M65 15h13a6.5 6.5 0 1 0-2 4.7' }],
    ['path', { d: 'M83.5 2.5v19' }],
  ],
};

/** The mark of the app's icon: the first letter, and a coin that is a line without length. */
export const tamloMark: Wordmark = {
  width: 24,
  height: 24,
  shapes: [['path', { d: 'M10 3.8v11.7a4.7 4.7 0 0 0 4.7 4.7H16M6.2 8.9h8M16.8 14.4h.01' }]],
};
