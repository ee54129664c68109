import type { ConfettiType } from 'vantu-ui/molecules/confetti/confettiAssets';
import type { ProductName } from 'vantu-ui/theme/productNames';

const CONFETTI = new Map<string | undefined, ConfettiType>([
  ['Blue', 'azure'],
  ['Multi', 'multi'],
  ['Pink', 'pink'],
  ['Red', 'red'],
  ['Green', 'green'],
]);

const PRODUCTS = new Map<string | undefined, ProductName>([
  ['VantuBanking', 'Brand'],
  ['VantuCreditBuilder', 'CreditBuilder'],
  ['VantuCreditInsights', 'CreditScore'],
  ['VantuPosLoan', 'Loans'],
  ['VantuWallet', 'Wallet'],
  ['VantuPoints', 'Points'],
  ['VantuCrypto', 'Crypto'],
]);

/** The confetti for a colour as the milestones service names it. */
export const mapConfettiType = (color?: string): ConfettiType => CONFETTI.get(color) ?? 'azure';

/** The look for a product as the milestones service names it. */
export const mapProductType = (product?: string): ProductName => PRODUCTS.get(product) ?? 'Brand';

export const formatCelebrationButtonForAnalytics = <Label extends string | undefined>(
  label: Label,
) => label?.replace(/\s+/g, '') as Label;
