/*
 * Sets up the navigation header that the card's pages share, with a close button on the right and
 * a title picked in order: the page's own text, then the caller's headerTitle, then the card's
 * logo.
 */
import type { ReactNode } from 'react';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { ProductLogos } from '@/core/header/ProductLogos';

const VantuCreditCardTitle = () => (
  <ProductLogos.VantuCreditCard size="m" testID="credit-card-screen-title" />
);

interface Options {
  navigation: HeaderRendererProps['navigation'];
  canGoBack: boolean;
  onClosePress: () => void;
  /** In place of the card's name. */
  title?: string;
  /**
   * Drawn only when title is missing or empty. For a page with a text title, a progress title
   * given here is dropped.
   */
  headerTitle?: ReactNode;
}

/** The header of every page on the way to the card. */
export const renderCreditCardNavigationHeader = (options: Options) =>
  renderNavigationHeader({
    canGoBack: options.canGoBack,
    goBack: options.navigation.goBack,
    hideVantuLogo: true,
    title: options.title,
    headerTitle: options.title ? undefined : (options.headerTitle ?? <VantuCreditCardTitle />),
    backgroundColor: 'backgroundSecondary',
    headerRight: createNavigationCloseButton({ onPress: options.onClosePress }),
  });
