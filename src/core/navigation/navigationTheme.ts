import { DefaultTheme, type Theme } from '@react-navigation/native';
import { VANTU_THEME_CONFIG } from 'vantu-ui/theme/vantuThemeConfig';

const { backgroundPrimary, primaryA } = VANTU_THEME_CONFIG.colors;

export const NAVIGATION_THEME: Theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    background: backgroundPrimary,
    card: backgroundPrimary,
    primary: primaryA,
  },
};
