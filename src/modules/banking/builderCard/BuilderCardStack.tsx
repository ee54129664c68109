import { closeButtonHeader } from '@/core/header/closeButtonHeaders';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BuilderCardConfirmInterstitialScreen } from './BuilderCardConfirmInterstitialScreen';
import { BuilderCardInterstitialScreen } from './BuilderCardInterstitialScreen';
import { BuilderCardSuccessScreen } from './BuilderCardSuccessScreen';
import type { BuilderCardRoutes } from './routes';
import './strings';

/** Gives a checking customer the card that builds credit. */
export const BuilderCardStack = makeStack<BuilderCardRoutes>(
  {
    BuilderCardInterstitial: BuilderCardInterstitialScreen,
    BuilderCardConfirmInterstitial: BuilderCardConfirmInterstitialScreen,
    BuilderCardSuccess: BuilderCardSuccessScreen,
  },
  { screenOptions: { header: closeButtonHeader, title: templateTs1('upgradetoBuilderCardTitle') } },
);
