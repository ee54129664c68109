import type { ViewStyle } from 'react-native';
import { isAndroid, isIOS } from '../utils/platform';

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
