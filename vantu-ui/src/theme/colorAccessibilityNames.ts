/** What a colour is called when read aloud. */
export const COLOR_ACCESSIBILITY_NAMES = {
  azure: 'Blue',
  green: 'Green',
  lime: 'Lime',
  mint: 'Mint',
  orange: 'Orange',
  pink: 'Pink',
  purple: 'Purple',
  red: 'Red',
  slate: 'Gray',
  violet: 'Violet',
  yellow: 'Yellow',
} as const;
