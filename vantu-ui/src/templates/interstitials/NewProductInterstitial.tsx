import type { ReactNode } from 'react';
import { SwipeInterstitial, type SwipeInterstitialProps } from './SwipeInterstitial';

interface NewProductInterstitialProps
  extends Omit<SwipeInterstitialProps, 'children' | 'itemsData'> {
  itemsData?: SwipeInterstitialProps['itemsData'];
  /** Small print that has to be there, but may lie further down. */
  postFooterScrollableContent?: ReactNode;
  /** For a bright background. */
  darkButtons?: boolean;
}

/** Introduces a product that the customer doesn't have yet. */
export function NewProductInterstitial(props: NewProductInterstitialProps) {
  const { itemsData = [], postFooterScrollableContent, darkButtons, ...rest } = props;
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
