import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '../atoms/Box';
import { useIsEnlarged } from '../hooks/useIsEnlarged';
import { useSafeInsets } from '../hooks/useSafeInsets';
import { ProductProvider } from '../organisms/interstitial/ProductProvider';
import { useEndsWaiting } from '../overlay/useEndsWaiting';
import type { ColorKey } from '../theme/colors';
import type { ProductName } from '../theme/productNames';
import { useDesignTheme } from '../theme/useDesignTheme';
import { ScreenFrame } from './Layout';
import { PinnedFooter, useOverflow } from './PinnedFooter';

export interface ModularInterstitialProps {
  /** Whose colours the pieces in the slots take. */
  product?: ProductName;
  /** A picture as wide as the page. */
  HeaderIllustration?: ReactNode;
  /** A picture in line with the texts below it. */
  Icon?: ReactNode;
  Header?: ReactNode;
  Body?: ReactNode;
  Disclaimer?: ReactNode;
  /** Stays in place while the rest scrolls, but on an enlarged page, where that needs the room. */
  Footer?: ReactNode;
  /** What stands above the page, as for `ScreenFrame`, or with `withTopEdge` lies over its top. */
  headerHeight?: number;
  backgroundColor?: ColorKey;
  /** For a page that begins at the window's top, under a header or the device's status bar. */
  withTopEdge?: boolean;
  withBottomEdge?: boolean;
  /** Draws a line above the footer while more of the page lies below it. */
  withFooterBorder?: boolean;
  testID?: string;
}

/** A page between two steps of a flow. */
export function ModularInterstitial(props: ModularInterstitialProps) {
  const {
    product = 'Brand',
    headerHeight,
    withTopEdge = false,
    withBottomEdge = true,
    withFooterBorder = true,
    Footer,
    backgroundColor,
    testID,
    HeaderIllustration,
    Icon,
    Header,
    Body,
    Disclaimer,
  } = props;
  const { interstitials, spacing } = useDesignTheme();
  const { top } = useSafeInsets();
  const { isOverflowing, handlers } = useOverflow();
  const isEnlarged = useIsEnlarged();
  useEndsWaiting();
  const footer = Footer ? (
    <PinnedFooter isOverflowing={withFooterBorder && isOverflowing && !isEnlarged}>
      {Footer}
    </PinnedFooter>
  ) : null;
  return (
    <ProductProvider product={product}>
      <ScreenFrame
        backgroundColor={backgroundColor}
        headerHeight={withTopEdge ? 0 : headerHeight}
        safeAreaEdges={withBottomEdge ? ['bottom', 'left', 'right'] : ['left', 'right']}
        testID={testID}
      >
        <Box
          flex={1}
          width="100%"
          maxWidth={interstitials.width}
          maxHeight={interstitials.height}
          alignSelf="center"
          style={{
            marginVertical: 'auto',
            paddingTop: withTopEdge ? Math.max(top, headerHeight ?? 0) : 0,
          }}
        >
          <ScrollView
            {...handlers}
            // Text without any control in it scrolls by the arrow keys.
            tabIndex={0}
            contentContainerStyle={{ flexGrow: 1, paddingVertical: spacing.m }}
          >
            {HeaderIllustration}
            {Icon ? (
              <Box marginHorizontal="xxl" marginVertical="m">
                {Icon}
              </Box>
            ) : null}
            {Header}
            <Box flexGrow={1}>{Body}</Box>
            {Disclaimer}
            {isEnlarged ? footer : null}
          </ScrollView>
          {isEnlarged ? null : footer}
        </Box>
      </ScreenFrame>
    </ProductProvider>
  );
}
