import { useOpenLink } from '@/core/links/useOpenLink';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { config } from '@/core/settings/config';
import { useAppDispatch } from '@/core/store/hooks';
import { addUTMS } from '@/core/store/slices/utmsSlice';
import { useCreditCardCrossSellEntryPoint } from '@/domain/creditCard/application/useCreditCardCrossSellEntryPoint';
import type { DebitRewardOfferData } from '@/domain/crossSell/DebitRewardOfferData';
import type { CrossSellEntryPoint, CrossSellTrigger } from '@/domain/crossSell/entryPoint';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';

/** What cards and tiles do that lead to no page by themselves. */
export type CardActions = ReturnType<typeof useCardActions>;

type Trigger = Extract<CrossSellTrigger, `DISCOVER_TAB_${string}` | 'DEBIT_REWARDS'>;

const X_SELL_TO_CREDIT_SCORE_VIA_DISCOVER_TAB_TAMLO_WALLET = {
  utm_source: 'tamlo',
  utm_medium: 'in_app',
  utm_campaign: 'x_sell_to_credit_score',
  utm_content: 'discover_tab_tamlo_wallet',
};

export function useCardActions() {
  const dispatch = useAppDispatch();
  const offerChecking = useCrossSellEntryPoint();
  const openCreditCardOffer = useCreditCardCrossSellEntryPoint();
  const openLink = useOpenLink();
  return {
    offerChecking: (trigger: Trigger, debitRewardOfferData?: DebitRewardOfferData) =>
      void offerChecking({
        trigger,
        payload: debitRewardOfferData && { debitRewardOfferData },
        exitTab: 'VantuUpsTab',
      } as CrossSellEntryPoint),
    openCreditCardOffer: () => openCreditCardOffer('FEATURE_TILE'),
    openGrovane: () => openLink(config.GROVANE_COM_MAIN_URL),
    /** Without a page of its own the phone plan begins where the customer left it. */
    openPhonePlan: useOpenRoute('Wireless'),
    /** An application for the credit score counts for these cards. */
    creditScoreWanted: () =>
      dispatch(addUTMS(X_SELL_TO_CREDIT_SCORE_VIA_DISCOVER_TAB_TAMLO_WALLET)),
  };
}
