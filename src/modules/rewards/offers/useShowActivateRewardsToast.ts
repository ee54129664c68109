import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

export type ActivatedOffer = { offer_id: string; merchant_name?: string };

/** Gives what says that an offer is on, and which one that has switched off. */
export function useShowActivateRewardsToast(offer: ActivatedOffer, deactivatedName?: string) {
  const { show } = useToast();
  return () => {
    const name = offer.merchant_name ?? '';
    show({
      ...headerOf(offer.offer_id, name),
      subheader:
        deactivatedName && templateTs1('vantuTapDeactivateToast', { name: deactivatedName }),
      duration: 5,
    });
  };
}

/** What the app gives customers on their day has words of its own. */
function headerOf(offerId: string, name: string) {
  switch (offerId) {
    case 'vantu-iversary':
      return {
        product: 'Cash',
        header: templateTs1('vantuTapActivateAnniversaryToast', { name }),
      } as const;
    case 'birthday':
      return {
        product: 'Cash',
        header: templateTs1('vantuTapActivateBirthdayToast', { name }),
      } as const;
    default:
      return { product: 'Points', header: templateTs1('vantuTapActivateToast', { name }) } as const;
  }
}
