import { TYPOGRAPHY } from './typography';

const title = <Size extends 's' | 'm'>(size: Size) => {
  const bold = TYPOGRAPHY[`title-${size}-bold`];
  const boldItalic = TYPOGRAPHY[`title-${size}-bold-italic`];
  const medium = TYPOGRAPHY[`title-${size}-medium`];
  const mediumItalic = TYPOGRAPHY[`title-${size}-medium-italic`];
  return {
    default: { ...bold, color: 'contentPrimary' },
    disabled: { ...bold, color: 'contentTertiary' },
    italicized: { ...boldItalic, color: 'contentSecondary' },
    disabledAndItalicized: { ...boldItalic, color: 'contentTertiary' },
    error: { ...bold, color: 'accentE' },
    defaultMedium: { ...medium, color: 'contentPrimary' },
    disabledMedium: { ...medium, color: 'contentTertiary' },
    italicizedMedium: { ...mediumItalic, color: 'contentSecondary' },
    disabledAndItalicizedMedium: { ...mediumItalic, color: 'contentTertiary' },
    errorMedium: { ...medium, color: 'accentE' },
  } as const;
};

const regular = TYPOGRAPHY['title-xs-regular'];
const italic = TYPOGRAPHY['title-xs-italic'];

export const CELLS = {
  cellSize: {
    defaults: { paddingVertical: 's' },
    small: { minHeight: 60 },
    smallPadded: { minHeight: 60, paddingVertical: 'm' },
    big: { minHeight: 72 },
    xs: { minHeight: 48, paddingVertical: 'xs' },
  },
  cellTextPrimary: title('s'),
  cellTextPrimaryMedium: title('m'),
  cellTextSecondary: {
    default: { ...regular, color: 'contentSecondary' },
    disabled: { ...regular, color: 'contentTertiary' },
    italicized: { ...italic, color: 'contentSecondary' },
    disabledAndItalicized: { ...italic, color: 'contentTertiary' },
    error: { ...regular, color: 'accentE' },
  },
  cellTextEyebrow: {
    default: { ...TYPOGRAPHY['title-xs-medium'], color: 'contentSecondary' },
  },
  cellTextInput: {
    default: { ...TYPOGRAPHY['title-s-regular'], color: 'gray250' },
  },
} as const;

export const SECTION_TITLES = {
  sectionTitleBoxSizes: {
    defaults: { paddingHorizontal: 's' },
    xxlarge: { paddingVertical: 'xs' },
    xlarge: { paddingVertical: 'xs' },
    large: { paddingVertical: 'xs' },
    big: { paddingVertical: 'xs', marginBottom: 'xs' },
    small: { paddingVertical: 's' },
    tiny: { paddingVertical: 'xs' },
  },
  sectionTitleTextSizes: {
    defaults: { color: 'contentPrimary' },
    xxlarge: TYPOGRAPHY['title-xxl-bold-corvel'],
    xlarge: TYPOGRAPHY['title-xl-bold-corvel'],
    large: TYPOGRAPHY['title-l-bold-corvel'],
    big: TYPOGRAPHY['title-l-bold'],
    small: TYPOGRAPHY['title-s-bold'],
    tiny: { color: 'contentTertiary', ...TYPOGRAPHY['title-xs-regular'] },
  },
  sectionSubtitleTextSizes: {
    defaults: { color: 'contentSecondary', marginTop: 'tiny' },
    xxlarge: TYPOGRAPHY['body-l-regular'],
    xlarge: { color: 'contentTertiary', ...TYPOGRAPHY['body-m-regular'] },
    large: { color: 'contentTertiary', marginTop: 's', ...TYPOGRAPHY['body-s-regular'] },
    big: TYPOGRAPHY['body-s-regular'],
    small: TYPOGRAPHY['body-s-regular'],
    tiny: TYPOGRAPHY['body-s-regular'],
  },
} as const;

export const TABLES = {
  columnBox: {
    defaults: { width: 70, paddingVertical: 'xs' },
    singleCell: { paddingVertical: undefined, justifyContent: 'center' },
  },
  cellBox: {
    defaults: { height: 72, justifyContent: 'center', paddingRight: 's' },
    centered: { paddingRight: undefined, alignItems: 'center' },
  },
  columnLabelsBox: {
    defaults: { height: 50, marginTop: 'xs', flexDirection: 'row', justifyContent: 'flex-end' },
  },
} as const;

/** The shortest connector line below a timeline step. */
export const TIMELINE = { timelineSize: { xl: 24, m: 16 } };
