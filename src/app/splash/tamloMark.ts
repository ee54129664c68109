import type { Wordmark } from 'vantu-ui/icons/wordmarks';

/** The mark of the app's icon; the coin is a line without length. */
export const tamloMark: Wordmark = {
  width: 24,
  height: 24,
  shapes: [
    ['path', { d: 'M10 3.8v11.7a4.7 4.7 0 0 0 4.7 4.7H16' }],
    ['path', { d: 'M6.2 8.9h8' }],
    ['path', { d: 'M16.8 14.4h.01' }],
  ],
};
