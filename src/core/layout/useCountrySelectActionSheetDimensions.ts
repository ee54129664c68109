import { useHeaderHeight } from '@react-navigation/elements';
import { useWindowDimensions } from 'react-native';
import { useKeyboardVisible } from './useKeyboardVisible';

export const BOTTOM_SHEET_TITLE_BAR_HEIGHT = 72;
export const SEARCH_BAR_HEIGHT = 52;
export const BOTTOM_SHEET_FOOTER_HEIGHT = 60;
export const BOTTOM_SHEET_FOOTER_PADDING_TOP = 16;
export const BOTTOM_SHEET_FOOTER_PADDING_BOTTOM_OPEN_KEYBOARD = 16;
export const BOTTOM_SHEET_FOOTER_PADDING_BOTTOM_CLOSE_KEYBOARD = 24;

/** What stands above the list. */
export const BOTTOM_SHEET_COUNTRY_SELECT_CONTENT_HEIGHT =
  BOTTOM_SHEET_TITLE_BAR_HEIGHT + SEARCH_BAR_HEIGHT;

/** The sheet in which a country is chosen opens half way, and fully while the customer types. */
export function useCountrySelectActionSheetDimensions() {
  const { height } = useWindowDimensions();
  const isKeyboardVisible = useKeyboardVisible();
  const headerHeight = useHeaderHeight();

  const fullHeight = height * 0.95;
  const footerPadding = isKeyboardVisible
    ? BOTTOM_SHEET_FOOTER_PADDING_BOTTOM_OPEN_KEYBOARD
    : BOTTOM_SHEET_FOOTER_PADDING_BOTTOM_CLOSE_KEYBOARD;
  return {
    listHeight: fullHeight - BOTTOM_SHEET_COUNTRY_SELECT_CONTENT_HEIGHT - footerPadding,
    snapPoints: isKeyboardVisible ? [fullHeight] : [height / 2, fullHeight],
    headerHeight,
  };
}
