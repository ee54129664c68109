/*
 * Fills in the defaults for the credit card pages' header and passes the result to the shared
 * header renderer. Unless told otherwise, a page gets a back button, the card's logo as its title
 * and a close button that pops to the top.
 */
import type { ReactNode } from 'react';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import type { NavigationAction } from '@/core/header/leaveScreen';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { ProductLogos } from '@/core/header/ProductLogos';

export const VantuCreditCardTitle = () => (
  <ProductLogos.VantuCreditCard size="m" testID="credit-card-screen-title" />
);

interface Options {
  navigation: HeaderRendererProps['navigation'];
  canGoBack?: boolean;
  /** What the close button does, unless `onClosePress` takes its place. */
  navigationAction?: NavigationAction;
  /**
   * Passed on as the close button's onPress; it has no effect when showCloseButton is false.
   */
  onClosePress?: () => void;
  showCloseButton?: boolean;
  /**
   * Governs headerTitle only: a title given as text is passed on even when this is false.
   */
  showTitle?: boolean;
  /** In place of the card's name. */
  title?: string;
  /**
   * Dropped whenever title is a non-empty text, so the two never compete. The logo stands in for
   * undefined only; null leaves the place empty.
   */
  headerTitle?: ReactNode;
}

/** The header of every page on the way to the card. */
export const renderCreditCardNavigationHeader = ({
  navigation,
  canGoBack = true,
  navigationAction = 'pop-to-top',
  onClosePress,
  showCloseButton = true,
  showTitle = true,
  title,
  headerTitle = <VantuCreditCardTitle />,
}: Options) =>
  renderNavigationHeader({
    canGoBack,
    goBack: navigation.goBack,
    hideVantuLogo: true,
    title,
    headerTitle: showTitle && !title ? headerTitle : undefined,
    backgroundColor: 'backgroundSecondary',
    headerRight: showCloseButton
      ? createNavigationCloseButton({ navigation, navigationAction, onPress: onClosePress })
      : undefined,
  });
