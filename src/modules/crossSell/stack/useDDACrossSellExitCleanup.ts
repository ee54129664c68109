import { useCallback, useRef } from 'react';
import {
  clearPostOnboarding,
  onCrossSellExitStateCleanup,
} from '@/core/onboarding/onboardingSlice';
import { freeSequencerImperatively } from '@/core/sequencer/turns';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { type CrossSellEntryPoint, selectCrossSellEntryPoint } from '@/domain/crossSell/entryPoint';

/**
 * Gives a function that ends the offer a customer came by, however they leave it: what stood in line
 * behind it gets its turn, and the next way out is no longer taken for this one's.
 */
export function useDDACrossSellExitCleanup() {
  const dispatch = useAppDispatch();
  const entryPoint = useAppSelector(selectCrossSellEntryPoint);
  const getEntryPoint = useLazySelector(selectCrossSellEntryPoint);
  // Some ways out have cleared it by then.
  const last = useRef(entryPoint);
  if (entryPoint) last.current = entryPoint;

  return useCallback(() => {
    const ended = last.current;
    if (ended) freeItsTurn(ended);
    if (ended?.trigger === 'POST_ONBOARDING') dispatch(clearPostOnboarding());
    const isNextUnderWay = getEntryPoint() !== ended;
    if (!isNextUnderWay) onCrossSellExitStateCleanup();
  }, [dispatch, getEntryPoint]);
}

function freeItsTurn({ trigger, payload }: CrossSellEntryPoint) {
  switch (trigger) {
    case 'TAMLO_ECOMM_POST_SIGN_IN':
      freeSequencerImperatively({
        module: 'tamlo-ecomm-vantu-cash-interstitial',
        screen: 'WalletLanding',
      });
      break;
    case 'WALLET_TO_DDA_COMPARISON_INTERSTITIAL':
      freeSequencerImperatively({
        module: 'wallet-dda-cross-sell-comparison-interstitial',
        screen: 'WalletLanding',
      });
      break;
    case 'POST_ONBOARDING':
      freeSequencerImperatively({
        module: 'post-onboarding-cross-sell-interstitial',
        screen: payload?.sequenceScreen ?? 'Balance',
      });
  }
}
