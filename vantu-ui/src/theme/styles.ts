import type { ViewStyle } from 'react-native';
import { isAndroid, isIOS, isWeb } from '../utils/platform';

export const ANDROID_ELEVATION = 20;

type Shadow = Pick<ViewStyle, 'elevation' | 'shadowOffset' | 'shadowRadius'> & {
  shadowColor?: 'shadow';
  shadowOpacity?: number;
};

function castShadow(offset: number): Shadow {
  if (isAndroid) return { elevation: ANDROID_ELEVATION };
  if (!isIOS) return {};
  return {
    shadowColor: 'shadow',
    shadowOpacity: 0.15,
    shadowOffset: { width: 0, height: offset },
    shadowRadius: 5,
  };
}

export const STYLES = {
  styles: {
    roundRect: { borderWidth: 1, borderRadius: 16 },
    shadow: castShadow(5),
    footerShadow: castShadow(-12),
  },
};

const LAYERED_SHADOW = [
  '0px 1px 3px 0px rgba(0, 0, 0, 0.10)',
  '0px 5px 5px 0px rgba(0, 0, 0, 0.09)',
  '0px 12px 7px 0px rgba(0, 0, 0, 0.05)',
  '0px 20px 8px 0px rgba(0, 0, 0, 0.01)',
  '0px 32px 9px 0px rgba(0, 0, 0, 0.00)',
].join(', ');

const shadow: ViewStyle = isWeb ? { boxShadow: LAYERED_SHADOW } : {};
const footerShadow: ViewStyle = {};

/** Laid together with the shadow of `STYLES` by surfaces that cast one on every platform. */
export const WEB_STYLES = { styles: { shadow, footerShadow } };

/**
 * For what only its surface sets off from the page: people who set colors of their own see this line in its place, and
 * nobody else does.
 */
export const OWN_EDGE: ViewStyle = {
  outlineWidth: 1,
  outlineStyle: 'solid',
  outlineColor: 'transparent',
  outlineOffset: -1,
};

/** For what is drawn in plain surfaces alone: browsers leave these out for people who set colors of their own. */
export const OWN_COLORS = { forcedColorAdjust: 'none' } as unknown as ViewStyle;
