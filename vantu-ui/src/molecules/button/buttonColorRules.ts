import warnOnce from 'warn-once';
import type { ButtonColor, ButtonVariant } from '../../theme/buttons/buttonColors';

const REFUSED_BY_SECONDARY: ButtonColor[] = ['azureLight', 'azureDark'];
const REFUSED_BY_TERTIARY: ButtonColor[] = [...REFUSED_BY_SECONDARY, 'gray', 'gray2'];

/** A product's dark and light shades colour primary buttons only. */
export const isProductPrimaryOnlyColor = (color: ButtonColor) =>
  /^product.*(Dark|Light)$/.test(color);

export const isValidSecondaryColor = (color: ButtonColor) =>
  !REFUSED_BY_SECONDARY.includes(color) && !isProductPrimaryOnlyColor(color);

export const isValidTertiaryColor = (color: ButtonColor) =>
  !REFUSED_BY_TERTIARY.includes(color) && !isProductPrimaryOnlyColor(color);

export const isValidBannerColor = (color: ButtonColor) =>
  color.startsWith('product') && !isProductPrimaryOnlyColor(color);

export const ACCEPTS_COLOR: Record<ButtonVariant, (color: ButtonColor) => boolean> = {
  primary: () => true,
  secondary: isValidSecondaryColor,
  tertiary: isValidTertiaryColor,
  banner: isValidBannerColor,
};

/** Tells the developer of a colour that the variant has no look for; the button is drawn without one. */
export function assertValidVariantColorCombination(pair: {
  color: ButtonColor;
  variant: ButtonVariant;
}): void {
  const { color, variant } = pair;
  warnOnce(
    !ACCEPTS_COLOR[variant](color),
    `ButtonText: The color ${color} is not valid for the \u001b[33m ${variant} \u001b[0m variant. Please use a different color.`,
  );
}
