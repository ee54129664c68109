import type { ProductName } from 'vantu-ui/theme/productNames';
import { productStrings } from './productStrings';
import type { ProductType } from './productTypes';

export const UI_PRODUCT_TYPE_MAP: Record<ProductType, ProductName> = {
  vantu_banking: 'Cash',
  vantu_credit_builder: 'CreditBuilder',
  vantu_credit_card: 'CreditCard',
  vantu_pos_loan: 'Loans',
  vantu_wallet: 'Wallet',
  vantu_credit_insights: 'CreditScore',
  vantu_wireless: 'Wireless',
};

export const ANALYTICS_PRODUCT_TYPE_MAP: Record<ProductType, string> = {
  vantu_banking: 'cash',
  vantu_credit_builder: 'credit-builder',
  vantu_credit_card: 'credit-card',
  vantu_pos_loan: 'loans',
  vantu_wallet: 'wallet',
  vantu_credit_insights: 'credit-score',
  vantu_wireless: 'wireless',
};

export const HEADER_TITLE_PRODUCT_TYPE_MAP: Record<ProductType, string> = {
  vantu_banking: productStrings.cashCapitalized,
  vantu_credit_builder: productStrings.creditBuilder,
  vantu_credit_card: productStrings.creditCard,
  vantu_pos_loan: productStrings.loans,
  vantu_wallet: productStrings.wallet,
  vantu_credit_insights: productStrings.creditScore,
  vantu_wireless: productStrings.wireless,
};
