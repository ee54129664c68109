import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../atoms/Box';
import { useSafeInsets } from '../../hooks/useSafeInsets';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import type { ColorKey } from '../../theme/colors';
import { HeaderBackButton } from './HeaderBackButton';
import { HeaderBar } from './HeaderBar';
import { HeaderLogo } from './HeaderLogo';
import { HeaderSegment } from './HeaderSegment';
import { HeaderTitle, type HeaderTitleProps } from './HeaderTitle';
import { HEADER_HEIGHT } from './headerHeight';

type DrawTitle = (props: HeaderTitleProps & { children: string }) => ReactNode;
type HeaderNode = ReactNode | (() => ReactNode);

export interface NavigationHeaderProps {
  /** A single space leaves the title's place empty; without a title the brand logo shows. */
  title?: string;
  headerTitle?: ReactNode | DrawTitle;
  subtitle?: string;
  canGoBack?: boolean;
  goBack?: () => void;
  crossAsBack?: boolean;
  headerLeft?: HeaderNode;
  headerRight?: HeaderNode;
  backgroundColor?: ColorKey;
  /** Puts the title on a line of its own below the controls. */
  isLowerHeader?: boolean;
  /** Lets the bar lie over the screen's own picture. */
  isInterstitial?: boolean;
  isBottomSheet?: boolean;
  hasSafeAreaPadding?: boolean;
  hasLayoutMarginHorizontal?: boolean;
  headerTestID?: string;
  animatedStyle?: StyleProp<ViewStyle>;
}

const draw = (node: HeaderNode) => (typeof node === 'function' ? node() : node);

function Title(props: NavigationHeaderProps) {
  const { title, headerTitle, subtitle, isBottomSheet: shouldDelayFocus } = props;
  if (typeof headerTitle === 'function') {
    return headerTitle({ children: title ?? '', subtitle, shouldDelayFocus });
  }
  if (headerTitle && typeof headerTitle !== 'string') return headerTitle;
  return (
    <HeaderTitle subtitle={subtitle} shouldDelayFocus={shouldDelayFocus}>
      {headerTitle || title}
    </HeaderTitle>
  );
}

/** The bar at the top of every stack screen. */
export function NavigationHeader(props: NavigationHeaderProps) {
  const { title, headerTitle, canGoBack, isLowerHeader, isInterstitial } = props;
  const { hasSafeAreaPadding = true, hasLayoutMarginHorizontal = true } = props;
  const insets = useSafeInsets();
  const { layoutMarginHorizontal } = useThemedWindowDimensions();
  const left = draw(props.headerLeft);
  const showsLogo = !title && !headerTitle && !left;
  const background = isInterstitial ? 'translucent' : 'backgroundPrimary';

  return (
    <HeaderBar
      backgroundColor={props.backgroundColor ?? background}
      testID={props.headerTestID}
      animatedStyle={props.animatedStyle}
    >
      <Box height={hasSafeAreaPadding ? insets.top : 0} />
      <Box marginHorizontal="gutter">
        <Box
          height={HEADER_HEIGHT}
          flexDirection="row"
          alignItems="center"
          gap="xs"
          style={{ marginHorizontal: hasLayoutMarginHorizontal ? layoutMarginHorizontal : 0 }}
        >
          <HeaderSegment>
            {canGoBack ? (
              <HeaderBackButton onPress={props.goBack} isCross={props.crossAsBack} />
            ) : null}
            {left}
            {showsLogo ? <HeaderLogo logo="vantu" /> : null}
          </HeaderSegment>
          {showsLogo || isLowerHeader ? null : (
            <Box maxWidth="66%">
              <Title {...props} />
            </Box>
          )}
          <HeaderSegment justifyContent="flex-end">{draw(props.headerRight)}</HeaderSegment>
        </Box>
        {isLowerHeader ? (
          <Box paddingBottom="m">
            <Title {...props} />
          </Box>
        ) : null}
      </Box>
    </HeaderBar>
  );
}
