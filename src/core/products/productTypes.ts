/** What a customer signs up for or holds, as the back end writes it. */
export const PRODUCT_TYPES = {
  VANTU_BANKING: 'vantu_banking',
  VANTU_CREDIT_BUILDER: 'vantu_credit_builder',
  VANTU_CREDIT_CARD: 'vantu_credit_card',
  VANTU_POS_LOAN: 'vantu_pos_loan',
  TAMLO: 'vantu_wallet',
  VANTU_CREDIT_INSIGHTS: 'vantu_credit_insights',
  VANTU_WIRELESS: 'vantu_wireless',
} as const;

export type ProductType = (typeof PRODUCT_TYPES)[keyof typeof PRODUCT_TYPES];
