import { useEffect } from 'react';
import {
  useFreeModuleOnTheSequencer,
  useIsItMyTurnOnBalanceSequencer,
} from '@/core/sequencer/turns';
import { useCampaignOffers } from './useCampaignOffers';
import { useDelayedNavigateToCrossSellInterstitial } from './useDelayedNavigateToCrossSellInterstitial';
import { useHomeFTUXPopovers } from './useHomeFTUXPopovers';
import { useNavigateToCreditCardFTUX } from './useNavigateToCreditCardFTUX';
import { useNavigateToCrossSellInterstitial } from './useNavigateToCrossSellInterstitial';
import { useNavigateToDelinquentLoanAlert } from './useNavigateToDelinquentLoanAlert';
import { useNavigateToShareableBoostInterstitial } from './useNavigateToShareableBoostInterstitial';
import type { BalanceModule } from './useOpenOnBalance';
import { useShowPostOnboardingCrossSell } from './useShowPostOnboardingCrossSell';
import { useValueShowcaseToast } from './useValueShowcaseToast';

/**
 * Who may interrupt the customer on the home screen, in the order of their turns. Each hands its turn
 * on by itself, once it has shown or finds nothing to show.
 */
export function SequencedModules() {
  useNavigateToDelinquentLoanAlert();
  useNavigateToCrossSellInterstitial();
  useDelayedNavigateToCrossSellInterstitial();
  useShowPostOnboardingCrossSell({ screen: 'Balance', isReady: true });
  useNavigateToCreditCardFTUX();
  useHomeFTUXPopovers();
  usePassTurn('celebrations');
  useNavigateToShareableBoostInterstitial();
  useValueShowcaseToast();
  useCampaignOffers();
  return null;
}

/** Hands on the turn of a module that the app doesn't have. */
function usePassTurn(module: BalanceModule) {
  const isMyTurn = useIsItMyTurnOnBalanceSequencer(module);
  const free = useFreeModuleOnTheSequencer({ module, screen: 'Balance' });
  useEffect(() => {
    if (isMyTurn) free();
  }, [isMyTurn, free]);
}
