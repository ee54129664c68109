import { useState } from 'react';
import { WebViewLoadingPlaceholder } from 'vantu-ui/atoms/WebViewLoadingPlaceholder';
import { isWebAddress } from 'vantu-ui/browser/isWebAddress';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { Layout } from 'vantu-ui/templates/Layout';
import { renderPageFailed } from '@/core/layout/renderPageFailed';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { WebPage } from '@/platform/webPage/WebPage';
import type { WebPageProps } from '@/platform/webPage/WebPageProps';

type Props = Pick<WebPageProps, 'url' | 'hasStorage' | 'mayLocate' | 'onMessage' | 'mayOpen'> & {
  testID: string;
  pageTestID: string;
};

/** A screen that is all one page of the web. Some addresses come from outside; no other kind opens. */
export function WebPageLayout({ testID, pageTestID, ...page }: Props) {
  const [isLoading, setIsLoading] = useState(false);
  useLoader({ isLoading, variant: 'opaque' });
  return (
    <Layout testID={testID} backgroundColor="backgroundSecondary" withoutGutter>
      {isWebAddress(page.url) ? (
        <WebPage
          {...page}
          testID={pageTestID}
          onLoadingChange={setIsLoading}
          renderLoading={WebViewLoadingPlaceholder}
          renderError={renderPageFailed}
        />
      ) : (
        <ListMessage title={templateTs1('errorModalDefaultHeader')} />
      )}
    </Layout>
  );
}
