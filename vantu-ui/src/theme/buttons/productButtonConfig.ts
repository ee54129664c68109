/*
 * Derives all the button looks of a product from its name. The pattern composes colour keys from
 * the name and paints each look with them, the product's deviations are laid over single states,
 * and each look is then stored under its theme key. The renaming exists twice, once as a type and
 * once as a function, and the two must change together.
 */
import type { ColorKey } from '../colors';
import type { ProductName } from '../productNames';
import { type BoxLook, type ButtonState, boxLook, type TextLook, textLook } from './buttonLooks';
import { BUTTON_BORDER_WIDTH } from './buttonSizes';

type BoxName = 'BoxPrimary' | 'BoxSecondary' | 'BoxBanner' | 'BoxPrimaryDark' | 'BoxPrimaryLight';
type TextName =
  | 'TextPrimary'
  | 'TextSecondary'
  | 'TextTertiary'
  | 'TextBanner'
  | 'TextPrimaryDark'
  | 'TextPrimaryLight';

/** The colours in which a family leaves the pattern. */
export type ButtonDeviations = Partial<
  Record<BoxName | TextName, Partial<Record<ButtonState, ColorKey>>>
>;

/**
 * Moves a shade behind the product: 'BoxPrimaryDark' for 'Loans' becomes
 * 'buttonBoxPrimaryProductLoansDark'.
 */
type ThemeKey<Name extends string, Product extends string> = Name extends `${infer Look}Dark`
  ? `button${Look}Product${Product}Dark`
  : Name extends `${infer Look}Light`
    ? `button${Look}Product${Product}Light`
    : `button${Name}Product${Product}`;

export type ProductButtonConfig<Product extends ProductName> = Record<
  ThemeKey<BoxName, Product>,
  BoxLook
> &
  Record<ThemeKey<TextName, Product>, TextLook>;

/** The eleven looks of one product's buttons, under the keys they have in the theme. */
export function productButtonConfig<Product extends ProductName>(
  product: Product,
  deviations: ButtonDeviations = {},
): ProductButtonConfig<Product> {
  const config: Record<string, BoxLook | TextLook> = {};
  for (const [name, look] of Object.entries(pattern(product))) {
    // A deviation is a bare colour, so the kind of look decides which property it sets. Borders
    // cannot be changed this way.
    const field = name.startsWith('Box') ? 'backgroundColor' : 'color';
    // Spreading the old state first keeps its other properties: a new disabled colour on
    // BoxSecondary would leave the grey border in place.
    const changes = Object.entries(deviations[name as BoxName | TextName] ?? {}).map(
      ([state, color]) => [state, { ...look[state as ButtonState], [field]: color }],
    );
    // States without a change, and the defaults of a bordered box, are carried over as they are.
    config[themeKey(name, product)] = { ...look, ...Object.fromEntries(changes) };
  }
  return config as ProductButtonConfig<Product>;
}

function pattern(product: ProductName): Record<BoxName, BoxLook> & Record<TextName, TextLook> {
  // The const assertions keep these as literal types; as plain strings they would not be accepted
  // as colour keys.
  const primary = `product${product}Primary` as const;
  const light = `product${product}Light` as const;
  const extraLight = `product${product}ExtraLight` as const;
  const dark = `product${product}Dark` as const;
  const extraDark = `product${product}ExtraDark` as const;
  const darkest = `product${product}2ExtraDark` as const;
  // Shared by secondary and banner. Secondary spreads it into a new object before adding a border,
  // so the banner stays without one.
  const deepBox = boxLook({
    rest: extraDark,
    disabled: 'gray400',
    hover: dark,
    pressed: darkest,
  });
  const text = (color: ColorKey, disabled: ColorKey) =>
    textLook({ rest: color, disabled, hover: color, pressed: color });

  return {
    BoxPrimary: boxLook({
      rest: primary,
      disabled: 'gray400',
      hover: extraLight,
      pressed: dark,
    }),
    BoxSecondary: {
      ...deepBox,
      defaults: {
        borderWidth: BUTTON_BORDER_WIDTH,
        borderColor: `product${product}PrimaryAlpha`,
      },
      disabled: { backgroundColor: 'gray400', borderColor: 'gray400' },
    },
    BoxBanner: deepBox,
    BoxPrimaryDark: boxLook({ rest: dark, disabled: dark, hover: extraDark, pressed: darkest }),
    BoxPrimaryLight: boxLook({
      rest: extraLight,
      disabled: extraLight,
      hover: light,
      pressed: primary,
    }),
    TextPrimary: text('contentPrimaryDark', 'contentTertiary'),
    TextSecondary: text(light, 'contentTertiary'),
    TextTertiary: textLook({
      rest: primary,
      disabled: 'contentDisabled',
      hover: light,
      pressed: dark,
    }),
    TextBanner: text(extraLight, 'contentTertiary'),
    TextPrimaryDark: text(extraLight, 'gray350'),
    TextPrimaryLight: text(extraDark, 'gray350'),
  };
}

const themeKey = (name: string, product: ProductName) => {
  // An unshaded name yields an empty shade, so the slice keeps it whole: 'TextBanner' for 'Loans'
  // gives 'buttonTextBannerProductLoans'.
  const shade = name.match(/(Dark|Light)$/)?.[0] ?? '';
  return `button${name.slice(0, name.length - shade.length)}Product${product}${shade}`;
};
