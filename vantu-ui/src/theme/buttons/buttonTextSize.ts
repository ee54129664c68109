import { TYPOGRAPHY } from '../typography';

/** The line height, with the box's padding, makes a button exactly as high as its minimum. */
export const buttonTextSize = {
  large: { ...TYPOGRAPHY['title-s-bold'], lineHeight: 20 },
  small: { ...TYPOGRAPHY['title-xs-bold'], lineHeight: 16 },
};
