/*
 * Draws a bar with the title at its left and no back button and, except on the web, can lay it
 * over the screen with a blur. One value, `blur`, decides that: when it is set, the blur is drawn
 * ahead of the bar and the bar turns translucent; otherwise the caller's background is passed on.
 */
import type { SharedValue } from 'react-native-reanimated';
import { Text } from 'vantu-ui/atoms/Text';
import { BlurHeader } from 'vantu-ui/organisms/header/BlurHeader';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { Extras } from '@/core/boundary/Boundary';
import { isWeb } from '@/platform/os';
import { renderNavigationHeader, type ScreenOptions } from './navigationHeader';

interface L1HeaderProps {
  options: ScreenOptions;
  /** How far the screen has scrolled; with it and a height the header lies over the screen. */
  scrollY?: SharedValue<number>;
  headerHeight?: number;
  backgroundColor?: ColorKey;
  titleColor?: ColorKey;
}

/** The header of a tab's first screen. */
export function renderL1Header({
  options,
  scrollY,
  headerHeight,
  titleColor,
  backgroundColor,
}: L1HeaderProps) {
  const { title, headerTransparent, headerRight } = options;
  // Needs both the scroll value and a height other than zero; a missing one, or the web, leaves an
  // ordinary bar.
  const blur = scrollY && headerHeight && !isWeb() ? { scrollY, headerHeight } : undefined;
  return (
    <>
      {blur ? <BlurHeader {...blur} /> : null}
      {renderNavigationHeader({
        headerLeft: title ? <L1Title title={title} color={titleColor} /> : undefined,
        canGoBack: false,
        headerTransparent: blur !== undefined || headerTransparent,
        backgroundColor: blur ? 'translucent' : backgroundColor,
        headerRight: <Extras>{headerRight?.({ canGoBack: false })}</Extras>,
      })}
    </>
  );
}

/**
 * The test id keeps spaces: "Credit Score" gives "credit score-navigation-title".
 */
const L1Title = ({ title, color }: { title: string; color?: ColorKey }) => (
  <Text
    accessibilityRole="header"
    variant="title-m-bold-corvel"
    color={color}
    marginLeft="s"
    flexShrink={1}
    numberOfLines={1}
    adjustsFontSizeToFit
    testID={`${title.toLowerCase()}-navigation-title`}
  >
    {title}
  </Text>
);
