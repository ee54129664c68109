import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, useContext } from 'react';
import type { Edge } from 'react-native-safe-area-context';
import { Box } from '../atoms/Box';
import { KeyboardAvoidingBox } from '../atoms/KeyboardAvoidingBox';
import { SafeAreaBox } from '../atoms/SafeAreaBox';
import { usePageRoom } from '../hooks/usePageRoom';
import { useThemedWindowDimensions } from '../hooks/useThemedWindowDimensions';
import { SquiggleBackground } from '../molecules/SquiggleBackground';
import { ScreenFoot } from '../organisms/toast/toastFloor';
import type { ColorKey } from '../theme/colors';
import type { SpacingKey } from '../theme/spacing';
import { useDesignTheme } from '../theme/useDesignTheme';

export interface ScreenFrameProps {
  children?: ReactNode;
  testID?: string;
  /** What stands above the frame, down from the window's top: the navigation's header, unless the page says otherwise. */
  headerHeight?: number;
  backgroundColor?: ColorKey;
  /** Stands above the content, over the frame's whole width. */
  header?: ReactNode;
  /** Stays in place below the content. */
  footer?: ReactNode;
  footerPadding?: SpacingKey;
  withSquiggle?: boolean;
  /** The navigation header keeps the top edge clear. */
  safeAreaEdges?: readonly Edge[];
}

export interface LayoutProps extends ScreenFrameProps {
  /** Lets the content reach the frame's sides. */
  withoutGutter?: boolean;
}

/** A full screen whose content doesn't scroll. */
export const Layout = ({ withoutGutter, children, ...frame }: LayoutProps) => (
  <ScreenFrame {...frame}>
    <Box flex={1} paddingHorizontal={withoutGutter ? undefined : 'gutter'}>
      {children}
    </Box>
  </ScreenFrame>
);

const EDGES: readonly Edge[] = ['bottom', 'left', 'right'];

/** What all full screens share: the page, and on it header, content and footer. */
export function ScreenFrame(props: ScreenFrameProps) {
  const navigationHeight = useContext(HeaderHeightContext) ?? 0;
  const {
    backgroundColor = 'backgroundPrimary',
    headerHeight = navigationHeight,
    footerPadding = 'gutter',
    safeAreaEdges = EDGES,
    testID,
    withSquiggle,
    header,
    children,
    footer,
  } = props;
  const { screen } = useDesignTheme();
  const { width } = useThemedWindowDimensions();
  return (
    <SafeAreaBox
      flex={1}
      backgroundColor={backgroundColor}
      edges={safeAreaEdges}
      alignItems={screen.align}
      style={usePageRoom(headerHeight)}
      testID={testID}
    >
      {withSquiggle ? <SquiggleBackground /> : null}
      {header ? <Box width={width}>{header}</Box> : null}
      <KeyboardAvoidingBox headerHeight={headerHeight}>
        {children}
        {footer ? <ScreenFoot padding={footerPadding}>{footer}</ScreenFoot> : null}
      </KeyboardAvoidingBox>
    </SafeAreaBox>
  );
}
