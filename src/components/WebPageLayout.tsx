import { useHeaderHeight } from '@react-navigation/elements';
import { useState } from 'react';
import { WebViewLoadingPlaceholder } from 'vantu-ui/atoms/WebViewLoadingPlaceholder';
import { Layout } from 'vantu-ui/templates/Layout';
import { useLoader } from '@/core/loader/useLoader';
import { WebPage } from '@/platform/webPage/WebPage';
import type { WebPageProps } from '@/platform/webPage/WebPageProps';

type Props = Pick<WebPageProps, 'url' | 'hasStorage' | 'onMessage'> & {
  testID: string;
  pageTestID: string;
};

/** A screen that is all one page of the web. */
export function WebPageLayout({ testID, pageTestID, ...page }: Props) {
  const [isLoading, setIsLoading] = useState(false);
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <Layout
      testID={testID}
      headerHeight={useHeaderHeight()}
      backgroundColor="backgroundSecondary"
      withoutGutter
    >
      <WebPage
        {...page}
        testID={pageTestID}
        onLoadingChange={setIsLoading}
        renderLoading={WebViewLoadingPlaceholder}
      />
    </Layout>
  );
}
