import { Platform } from 'react-native';
import { channels, still } from 'vantu-ui/molecules/vectorAnimation';
import { COLORS } from 'vantu-ui/theme/colors';

const SIDE = 332;
const CENTER = SIDE / 2;
/** The dial is open at the bottom. */
const DIAL_SHARE = 0.75;
const START_DEGREES = 225;
/** The frame at which the whole dial is filled. */
export const FULL_DIAL = 100;

type Look = { diameter: number; strokeWidth: number };

/** An arc that grows frame by frame; the animation ends at the frame that is the value. */
const drawDial = (value: number, { diameter, strokeWidth }: Look) => {
  // A browser's player shows nothing of an animation without frames, whichever platform the app plays.
  const outPoint = value || (Platform.OS === 'web' ? 1 : 0);
  const arc = (stroke: object, end: object) => ({
    ty: 4,
    ip: 0,
    op: FULL_DIAL + 1,
    st: 0,
    ks: {
      o: still(100),
      r: still(START_DEGREES),
      p: still([CENTER, CENTER, 0]),
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
    },
    shapes: [
      { ty: 'el', p: still([0, 0]), s: still([diameter, diameter]) },
      { ty: 'tm', s: still(0), e: end, o: still(0), m: 1 },
      { o: still(100), w: still(strokeWidth), lc: 2, lj: 2, ...stroke },
    ],
  });
  const track = { ty: 'st', c: still([...channels(COLORS.colors.backgroundQuaternary), 1]) };
  return {
    v: '4.8.0',
    fr: 30,
    ip: 0,
    op: outPoint,
    w: SIDE,
    h: SIDE,
    nm: 'Graph and Info',
    ddd: 0,
    assets: [],
    // The first lies on top.
    layers: [
      arc(RED_TO_GREEN, {
        a: 1,
        k: [
          { t: 0, s: [0], ...LINEAR },
          { t: FULL_DIAL, s: [100 * DIAL_SHARE] },
        ],
      }),
      arc(track, still(100 * DIAL_SHARE)),
    ],
  };
};

const LINEAR = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };

const STOPS = COLORS.gradients.creditScorePaymentHistory;

const EDGE = 0.6 * CENTER;

/** From left to right, seen from the layer, which is turned. */
const RED_TO_GREEN = {
  ty: 'gs',
  t: 1,
  s: still([EDGE, -EDGE]),
  e: still([-EDGE, EDGE]),
  g: {
    p: STOPS.length,
    k: still(STOPS.flatMap((color, index) => [index / (STOPS.length - 1), ...channels(color)])),
  },
};

export const getGaugeLottie = (value: number) =>
  drawDial(value, { diameter: 290, strokeWidth: 26 });

export const getSmallGaugeLottie = (value: number) =>
  drawDial(value, { diameter: 280, strokeWidth: 40 });
