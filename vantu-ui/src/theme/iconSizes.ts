const square = (side: number) => ({ width: side, height: side });

/** Icon sizes. Those beginning with an underscore serve one component each. */
export const ICONS = {
  iconSize: {
    default: square(32),
    xxs: square(8),
    xs: square(12),
    ss: square(14),
    s: square(16),
    m: square(20),
    l: square(24),
    xl: square(28),
    sxl: square(36),
    mxl: square(44),
    xxl: square(56),
    xxxl: square(64),
    jumbo: square(80),
    huge: square(100),
    withoutContainer: square(36),
    _tabBar: square(36),
    _cashControl: square(48),
    _splashScreen: { width: 120, height: 39 },
    _bubbleIcon: square(40),
    _bubbleIconXL: square(48),
    _interstitialIcon: square(96),
  },
};

export type IconSize = keyof typeof ICONS.iconSize;
