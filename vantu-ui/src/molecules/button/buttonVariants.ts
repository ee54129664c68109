import { BUTTON_COLORS, type ButtonColor } from '../../theme/buttons/buttonColors';
import { BUTTONS } from '../../theme/buttons/buttons';

export interface VariantDefinition {
  /** The theme's table of looks by state. */
  themeKey: string;
  /** The property by which a component is given the state. */
  property: string;
}

export type VariantDefinitions = Partial<Record<ButtonColor, VariantDefinition>>;

/** The looks that the theme has under one kind of name, such as "buttonBoxPrimaryAzure", by colour. */
function definitions(kind: string): VariantDefinitions {
  const table: VariantDefinitions = {};
  for (const color of BUTTON_COLORS) {
    const themeKey = `${kind}${color[0]?.toUpperCase()}${color.slice(1)}`;
    if (themeKey in BUTTONS) table[color] = { themeKey, property: themeKey };
  }
  return table;
}

export const PRIMARY_BOX_VARIANTS = definitions('buttonBoxPrimary');
export const SECONDARY_BOX_VARIANTS = definitions('buttonBoxSecondary');
export const BANNER_BOX_VARIANTS = definitions('buttonBoxBanner');

export const PRIMARY_TEXT_VARIANTS = definitions('buttonTextPrimary');
export const SECONDARY_TEXT_VARIANTS = definitions('buttonTextSecondary');
export const TERTIARY_TEXT_VARIANTS = definitions('buttonTextTertiary');
export const BANNER_TEXT_VARIANTS = definitions('buttonTextBanner');
