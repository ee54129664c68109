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

export const CIRCLE_WELL = {
  circleWellSize: {
    default: square(36),
    badge: square(6),
    big_badge: square(10),
    xxs: square(8),
    xs: square(12),
    s: square(16),
    m: square(20),
    l: square(24),
    xl: square(28),
    xxl: square(56),
    huge: square(64),
    avatar: square(100),
    interstitial_1: square(90),
    interstitial_2: square(105),
    ending: square(150),
    filter_button: square(48),
    front_door_product: square(40),
  },
};
