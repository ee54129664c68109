import { StyleSheet } from 'react-native';
import { COLORS } from '../../theme/colors';
import { FONT_FAMILY } from '../../theme/fontFamily';

export const baseCurrencyTextStyles = StyleSheet.create({
  text: {
    lineHeight: 68,
    fontFamily: FONT_FAMILY.INTER_BOLD,
    fontWeight: 'bold',
    color: COLORS.colors.contentPrimary,
  },
});
