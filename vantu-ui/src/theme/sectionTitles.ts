import { TYPOGRAPHY } from './typography';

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
