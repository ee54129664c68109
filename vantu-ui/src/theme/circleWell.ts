const square = (side: number) => ({ width: side, height: side });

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
    filter_button: square(48),
    front_door_product: square(40),
  },
};
