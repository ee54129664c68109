export type WebViewRoutes = {
  /** Analytics knows the screen by the prefix. */
  WebViewScreen: { url: string; trackNamePrefix: string };
  /** Closes when the page reports that it has come to an address beginning with `redirectUrl`. */
  PayLaterWebViewScreen: { url: string; redirectUrl?: string; trackNamePrefix: string };
};
