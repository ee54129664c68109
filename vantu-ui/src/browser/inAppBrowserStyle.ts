import { COLORS } from '../theme/colors';

/** How the in-app browser looks. What a platform's browser doesn't know, it leaves out. */
export interface InAppBrowserStyle {
  animated?: boolean;
  dismissButtonStyle?: 'done' | 'close' | 'cancel';
  enableBarCollapsing?: boolean;
  modalEnabled?: boolean;
  modalPresentationStyle?: 'fullScreen' | 'pageSheet' | 'overFullScreen';
  modalTransitionStyle?: 'coverVertical';
  preferredBarTintColor?: string;
  preferredControlTintColor?: string;
  readerMode?: boolean;
  enableDefaultShare?: boolean;
  enableUrlBarHiding?: boolean;
  forceCloseOnRedirection?: boolean;
  navigationBarColor?: string;
  navigationBarDividerColor?: string;
  secondaryToolbarColor?: string;
  showTitle?: boolean;
  toolbarColor?: string;
}

const { accentA, primaryA } = COLORS.colors;

export const INAPP_BROWSER_STYLE: InAppBrowserStyle = {
  animated: true,
  dismissButtonStyle: 'done',
  enableBarCollapsing: false,
  modalEnabled: true,
  modalPresentationStyle: 'fullScreen',
  modalTransitionStyle: 'coverVertical',
  preferredBarTintColor: primaryA,
  preferredControlTintColor: accentA,
  readerMode: false,
  enableDefaultShare: true,
  enableUrlBarHiding: true,
  forceCloseOnRedirection: false,
  navigationBarColor: primaryA,
  navigationBarDividerColor: primaryA,
  secondaryToolbarColor: primaryA,
  showTitle: true,
  toolbarColor: accentA,
};
