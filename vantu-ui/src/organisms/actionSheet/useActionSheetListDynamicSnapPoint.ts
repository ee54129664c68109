import { useWindowDimensions } from 'react-native';
import { useSafeInsets } from '../../hooks/useSafeInsets';
import { HEADER_HEIGHT } from '../header/NavigationHeader';

interface ListSheet {
  itemCount: number;
  itemHeight: number;
  headerHeight?: number;
  /** The largest share of the window's height that the sheet may take, from 0 to 1. */
  maxPercent?: number;
}

/** The height of a sheet that shows a whole list, or as much of it as there is room for. */
export function useActionSheetListDynamicSnapPoint(sheet: ListSheet): [number] {
  const { itemCount, itemHeight, headerHeight = HEADER_HEIGHT, maxPercent = 0.8 } = sheet;
  const { top, bottom } = useSafeInsets();
  const { height } = useWindowDimensions();
  if (maxPercent > 1) throw new Error('maxPercent should be less than or equal to 1');
  const needed = headerHeight + itemHeight * itemCount + top + bottom;
  return [Math.round(Math.min(needed, height * maxPercent))];
}
