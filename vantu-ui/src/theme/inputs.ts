import { TYPOGRAPHY } from './typography';

export const INPUTS = {
  checkmarkBoxVariants: {
    defaults: {
      alignItems: 'center',
      borderWidth: 2.58,
      height: 24,
      justifyContent: 'center',
      width: 24,
    },
    radio: { borderRadius: 24 },
    box: { borderRadius: 6 },
    isolated: { borderRadius: 24, borderWidth: 0 },
  },
  textInputVariants: {
    defaults: { color: 'contentPrimary', ...TYPOGRAPHY['title-m-bold'] },
    large: { color: 'contentPrimary', ...TYPOGRAPHY['title-l-bold'] },
    disabled: { color: 'contentQuaternary' },
  },
  textInputBoxVariants: {
    defaults: {
      borderRadius: 16,
      borderWidth: 1,
      borderColor: 'borderTertiary',
      paddingVertical: '_s_with_border',
      paddingHorizontal: 's',
      minHeight: 64,
      backgroundColor: 'backgroundTertiary',
    },
    vertical: { alignItems: undefined, flexDirection: 'column', justifyContent: 'center' },
    row: { alignItems: 'center', flexDirection: 'row', justifyContent: undefined },
    rowLarge: { alignItems: 'center', flexDirection: 'row', justifyContent: undefined, height: 68 },
    minimum: {
      borderWidth: 0,
      minHeight: 0,
      alignItems: undefined,
      flexDirection: 'column',
      padding: 'none',
    },
    disabled: { borderColor: 'borderSecondary', backgroundColor: 'backgroundSecondary' },
  },
  searchBarVariants: {
    defaults: { color: 'contentPrimary', ...TYPOGRAPHY['title-s-regular'] },
  },
  searchBarBoxVariants: {
    primary: {
      borderColor: 'borderTertiary',
      focusBorderColor: 'primaryA',
      backgroundColor: 'backgroundSecondary',
      focusBackgroundColor: 'backgroundSecondary',
    },
    secondary: {
      borderColor: 'borderTertiary',
      focusBorderColor: 'primaryA',
      backgroundColor: 'backgroundTertiary',
      focusBackgroundColor: 'backgroundTertiary',
    },
    transaction: {
      borderColor: 'borderTertiary',
      focusBorderColor: 'borderCard',
      backgroundColor: 'backgroundSecondary',
      focusBackgroundColor: 'gray900',
    },
  },
  currencyInputVariants: {
    defaults: {},
    small: { ...TYPOGRAPHY['title-m-bold'], color: 'contentSecondary' },
    large: { ...TYPOGRAPHY['title-xxl-bold'], color: 'contentPrimary' },
    compact: { ...TYPOGRAPHY['title-m-bold'], color: 'contentSecondary' },
  },
} as const;
