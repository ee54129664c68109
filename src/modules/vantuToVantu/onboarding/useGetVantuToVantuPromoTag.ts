import { useGetCashControlItemPromoTag } from '@/domain/cashControl/cashControlPromos';

/** What the customer earns by paying someone: the same as the menu promises. */
export function useGetVantuToVantuPromoTag() {
  const { getItemPromoTagById } = useGetCashControlItemPromoTag();
  return { getCashControlPromoTag: () => getItemPromoTagById('vantu-to-vantu-transfer') };
}
