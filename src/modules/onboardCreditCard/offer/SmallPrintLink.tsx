import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import type { InAppBrowserStyle } from 'vantu-ui/browser/inAppBrowserStyle';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';

interface SmallPrintLinkProps {
  /** An empty one opens nothing. */
  url: string;
  browserStyle?: InAppBrowserStyle;
  children: string;
  testID: string;
}

/** Opens a document over the page, from within small print. */
export const SmallPrintLink = ({ url, browserStyle, children, testID }: SmallPrintLinkProps) => (
  <InlineLink
    accessibilityRole="link"
    color="contentTertiary"
    onPress={() => openUrlInBrowser(url, browserStyle)}
    testID={testID}
  >
    {children}
  </InlineLink>
);
