import { useGetCashControlItemPromoTag } from '@/domain/cashControl/cashControlPromos';

/** What the customer earns by giving the debit card to merchants; the credit card earns nothing more. */
export function usePaymentSwitchPromoTag({ entryPoint }: { entryPoint?: string }) {
  const skip = entryPoint === 'credit_card';
  const { getItemPromoTagById } = useGetCashControlItemPromoTag({ skip });
  const promo = skip ? undefined : getItemPromoTagById('payment-switch');
  return {
    promoBannerText: promo?.interstitialDetails.promoBannerText,
    promoDisclaimer: promo?.interstitialDetails.disclaimer,
  };
}
