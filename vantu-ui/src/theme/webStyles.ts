import type { ViewStyle } from 'react-native';
import { isWeb } from '../utils/platform';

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
