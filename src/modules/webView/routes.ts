import type { NavigatorScreenParams } from '@react-navigation/native';

export type WebViewRoutes = {
  /** Analytics knows the screen by the prefix. */
  WebViewScreen: { url: string; trackNamePrefix: string };
  /** Closes when the page reports that it has come to an address beginning with `redirectUrl`. */
  PayLaterWebViewScreen: { url: string; redirectUrl?: string; trackNamePrefix: string };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      WebView: NavigatorScreenParams<WebViewRoutes>;
    }
  }
}
