import type { ReactNode } from 'react';
import {
  NavigationHeader,
  type NavigationHeaderProps,
} from 'vantu-ui/organisms/header/NavigationHeader';
import type { ScreenOptions } from './screenOptions';

export interface HeaderOptions extends NavigationHeaderProps {
  /** Leaves the title's place empty, where a header without a title would show the logo. */
  hideVantuLogo?: boolean;
  headerTransparent?: boolean;
  options?: ScreenOptions;
}

/** The header of almost every screen. */
export function renderNavigationHeader(header: HeaderOptions): ReactNode {
  const { hideVantuLogo, headerTransparent, options, title, ...bar } = header;
  const { backgroundColor = 'backgroundPrimary' } = bar;
  return (
    <NavigationHeader
      animatedStyle={options?.animatedStyle}
      {...bar}
      title={hideVantuLogo && !title ? ' ' : title}
      backgroundColor={headerTransparent ? 'translucent' : backgroundColor}
    />
  );
}
