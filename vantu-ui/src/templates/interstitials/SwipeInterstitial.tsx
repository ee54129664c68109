/*
 * Puts a carousel of pages into the full-screen frame, with a button pinned below and optional
 * content before and after the pages. The product is provided through context and also picks the
 * button's colour. Props are spread on to the footer and the carousel, which pick out what they
 * need. The carousel reports its index into state, and that state tells each page whether it is
 * the focused one.
 */
import { type ReactNode, useState } from 'react';
import { Box } from '../../atoms/Box';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { Carousel, type InterstitialCarouselProps } from '../../organisms/interstitial/Carousel';
import { ProductProvider } from '../../organisms/interstitial/ProductProvider';
import { getProductButtonColor } from '../../theme/getProductColor';
import type { ProductName } from '../../theme/productNames';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { InterstitialFooter, type InterstitialFooterProps } from './InterstitialFooter';
import { InterstitialScreen, type InterstitialScreenProps } from './InterstitialScreen';
import { SwipeItem, type SwipeItemData } from './SwipeItem';

interface SwipeItemsProps {
  itemsData: readonly SwipeItemData[];
  /** "l" for pages with large texts; one page may say otherwise by its `itemType`. */
  itemsType?: string;
  carouselPaginationColor?: InterstitialCarouselProps<SwipeItemData>['paginationColor'];
  testID?: string;
}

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
  // Defaults for this component alone: the spreads below hand on the original props, without them.
  const { product = 'Brand', backgroundColor = 'backgroundPrimary' } = props;
  // The button's colour stands before the spread, so a primaryButtonColor among the props wins
  // over the product's. The pages' box grows into the spare height and centres them, which moves
  // the children to the end of a short page.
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

interface NewProductInterstitialProps
  extends Omit<SwipeInterstitialProps, 'children' | 'itemsData'> {
  /**
   * Falls back to an empty list, so the carousel still gets an array.
   */
  itemsData?: SwipeInterstitialProps['itemsData'];
  /** Small print that has to be there, but may lie further down. */
  postFooterScrollableContent?: ReactNode;
  /** For a bright background. */
  darkButtons?: boolean;
}

/** Introduces a product that the customer doesn't have yet. */
export function NewProductInterstitial(props: NewProductInterstitialProps) {
  // The three props taken out here don't travel on in the rest; the small print becomes the
  // children.
  const { itemsData = [], postFooterScrollableContent, darkButtons, ...rest } = props;
  // The black is spread in only when asked for. As an undefined value the key would still be
  // present and would override the product's colour further down. A primaryButtonColor from the
  // caller comes later and beats the black.
  return (
    <SwipeInterstitial
      itemsData={itemsData}
      {...(darkButtons && { primaryButtonColor: 'black' })}
      {...rest}
    >
      {postFooterScrollableContent}
    </SwipeInterstitial>
  );
}

/** Pages as wide as the interstitial, one at a time. */
function SwipeItems(props: SwipeItemsProps) {
  const { itemsData, itemsType = 'l', carouselPaginationColor = 'light', testID } = props;
  // Starts on the first page, so its animation can play before any swipe.
  const [focusedIndex, setFocusedIndex] = useState(0);
  const { interstitials } = useDesignTheme();
  const window = useThemedWindowDimensions();
  // The narrower of theme and window wins: with a theme width of 480, a window of 390 gives 390
  // and one of 1024 gives 480. A theme without a width leaves the window's.
  const width = Math.min(interstitials.width ?? window.width, window.width);
  // Type and colours stand before the item's spread and act as defaults; width, focus and testID
  // stand after it, so page data can't change them. An itemsType of "l" becomes "default", any
  // other goes through as it is.
  return (
    <Carousel
      flex={undefined}
      marginHorizontal="none"
      itemsData={itemsData}
      itemWidth={width}
      onIndexChange={setFocusedIndex}
      paginationColor={carouselPaginationColor}
      renderItem={({ item, index }) => (
        <SwipeItem
          itemType={itemsType === 'l' ? 'default' : itemsType}
          itemTitleColor="contentPrimary"
          itemSubtitleColor="contentSecondary"
          {...item}
          width={width}
          isFocused={index === focusedIndex}
          testID={`${testID}-item-${index}`}
        />
      )}
      testID={testID}
    />
  );
}
