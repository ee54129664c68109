import type { ReactNode } from 'react';

interface CardTexts {
  eyebrow?: string;
  title: string;
  description?: string;
  testID: string;
}

export interface AnimatedInterstitialCardWithHeader extends CardTexts {
  type: 'header';
  /** A large word or figure above the title. */
  header?: string;
}

export interface AnimatedInterstitialCardWithIcon extends CardTexts {
  type: 'icon';
  icon: ReactNode;
}

export type AnimatedInterstitialCardData =
  AnimatedInterstitialCardWithHeader | AnimatedInterstitialCardWithIcon;

export const isAnimatedInterstitialCardWithHeader = (
  card: AnimatedInterstitialCardData,
): card is AnimatedInterstitialCardWithHeader => card.type === 'header';

export const isAnimatedInterstitialCardWithIcon = (
  card: AnimatedInterstitialCardData,
): card is AnimatedInterstitialCardWithIcon => card.type === 'icon';
