import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { WebViewLoadingPlaceholder } from 'vantu-ui/atoms/WebViewLoadingPlaceholder';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useClickAnalytics } from '@/core/analytics/useAnalyticsTrack';
import { renderPageFailed } from '@/core/layout/renderPageFailed';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { WebPage } from '@/platform/webPage/WebPage';
import './strings';

/** What the page posts once the customer has copied the card's number from it. */
const COPIED = 'copy_pan_success';

interface CardWebViewProps {
  webViewUri: string;
  /** Lets the picture of the card be seen behind the page. */
  transparentBackground?: boolean;
  hideLoader?: boolean;
  height?: number;
  canCopyPan?: boolean;
}

/** The page that shows a card's number. No part of the app sees it. */
export function CardWebView(props: CardWebViewProps) {
  const {
    webViewUri,
    transparentBackground = false,
    hideLoader = false,
    canCopyPan = true,
    height,
  } = props;
  const size = useCardDimensions();
  const toast = useToast();
  const [isLoading, setIsLoading] = useState(false);
  useLoader({ isLoading: isLoading && !hideLoader, variant: 'opaque' });

  const tellCopied = useClickAnalytics(['CopyCardNumber'], () =>
    toast.show({ header: templateTs1('myCardShowCardPanCopied') }),
  );
  return (
    <Box
      width={size.width}
      height={height ?? size.height}
      pointerEvents={canCopyPan ? undefined : 'none'}
    >
      <WebPage
        url={webViewUri}
        testID="card-web-view"
        title={templateTs1('myCardShowCardPageTitle')}
        isPartOfScreen
        hasStorage
        isTransparent={transparentBackground}
        onLoadingChange={setIsLoading}
        onMessage={(text) => canCopyPan && text === COPIED && tellCopied?.()}
        renderLoading={transparentBackground ? WaitingDots : WebViewLoadingPlaceholder}
        renderError={renderPageFailed}
      />
    </Box>
  );
}

/** On the light back of a card. */
const WaitingDots = () => (
  <Box flex={1} width="100%" height="100%" alignItems="center" justifyContent="center">
    <LoaderDots size={16} variant="accentAExtraDark" />
  </Box>
);
