export const BREAKPOINTS = {
  breakpoints: {
    phone: 0,
    tablet: 768,
    desktop: 960,
    shortPhone: { width: 0, height: 670 },
  },
};

export const SPACING = {
  spacing: {
    none: 0,
    xtiny: 2,
    tiny: 4,
    xs: 8,
    s: 12,
    m: 16,
    gutter: 16,
    l: 20,
    xl: 24,
    xxl: 28,
    huge: 32,
    mega: 36,
    jumbo: 48,
    _border_width: 1,
    _button_px: 16,
    _button_py: 12,
    _button_border_py: 11,
    _button_small_px: 12,
    _button_small_py: 8,
    _button_border_small_py: 6,
    _chevron_pt: 2,
    _ribbon_info_mxl: -8,
    _ribbon_info_xl: -3,
    _marketing_bulletin_ml: -24,
    _xxtiny: 1,
    _xtiny: 2,
    _xxs: 5,
    _s_with_border: 11,
  },
  screen: {
    width: { phone: undefined, desktop: 960 },
    align: { phone: undefined, desktop: 'center' },
    bottomTabHeight: { phone: 50, tablet: 60 },
  },
} as const;

export type SpacingKey = keyof typeof SPACING.spacing;
