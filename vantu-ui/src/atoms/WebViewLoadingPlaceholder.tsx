import { Box } from './Box';

/** Covers an embedded page until it has something to show. */
export const WebViewLoadingPlaceholder = () => (
  <Box flex={1} width="100%" height="100%" backgroundColor="backgroundPrimary" />
);
