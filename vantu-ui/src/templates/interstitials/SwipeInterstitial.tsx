import type { ReactNode } from 'react';
import { Box } from '../../atoms/Box';
import { ProductProvider } from '../../organisms/interstitial/ProductProvider';
import { getProductButtonColor } from '../../theme/getProductColor';
import type { ProductName } from '../../theme/productNames';
import { InterstitialFooter, type InterstitialFooterProps } from './InterstitialFooter';
import { InterstitialScreen, type InterstitialScreenProps } from './InterstitialScreen';
import { SwipeItems, type SwipeItemsProps } from './SwipeItems';

export interface SwipeInterstitialProps
  extends SwipeItemsProps,
    InterstitialFooterProps,
    Pick<
      InterstitialScreenProps,
      'backgroundColor' | 'colors' | 'headerHeight' | 'withTopEdge' | 'withBottomEdge'
    > {
  product?: ProductName;
  /** Stands above the pages. */
  HeaderComponent?: ReactNode;
  /** Small print above the button. */
  footerDisclaimer?: ReactNode;
  /** Follows the pages, further down. */
  children?: ReactNode;
}

/** A product told in a few pages that are swiped through. */
export function SwipeInterstitial(props: SwipeInterstitialProps) {
  const { product = 'Brand', backgroundColor = 'backgroundPrimary' } = props;
  return (
    <ProductProvider product={product}>
      <InterstitialScreen
        backgroundColor={backgroundColor}
        colors={props.colors}
        headerHeight={props.headerHeight}
        withTopEdge={props.withTopEdge}
        withBottomEdge={props.withBottomEdge}
        testID={props.testID}
        footer={
          <>
            {props.footerDisclaimer}
            <InterstitialFooter primaryButtonColor={getProductButtonColor(product)} {...props} />
          </>
        }
      >
        {props.HeaderComponent}
        <Box flexGrow={1} justifyContent="center">
          <SwipeItems {...props} />
        </Box>
        {props.children}
      </InterstitialScreen>
    </ProductProvider>
  );
}
