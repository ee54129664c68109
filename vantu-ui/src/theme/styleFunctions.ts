import {
  type BaseTheme,
  backgroundColor,
  border,
  color,
  createRestyleFunction,
  createVariant,
  layout,
  opacity,
  position,
  type RestyleFunctionContainer,
  shadow,
  spacing,
  textShadow,
  typography,
  visible,
} from '@shopify/restyle';

type StyleFunction = RestyleFunctionContainer<Record<string, unknown>, BaseTheme>;

/** A key the theme lacks, as one sent by a server may be, gives no style instead of failing the screen. */
const lenient = ({ property, themeKey, ...rest }: StyleFunction): StyleFunction =>
  themeKey
    ? createRestyleFunction({
        property,
        themeKey,
        transform: ({ value, theme }) =>
          theme[themeKey] && typeof value === 'string' ? theme[themeKey][value] : value,
      })
    : { property, themeKey, ...rest };

const resolve = (functions: readonly (object | readonly object[])[]) =>
  functions.flat().map((fn) => lenient(fn as StyleFunction));

export const boxStyleFunctions = resolve([
  backgroundColor,
  opacity,
  visible,
  layout,
  spacing,
  border,
  shadow,
  position,
]);

export const textStyleFunctions = [
  ...resolve([color, opacity, visible, typography, spacing, textShadow, layout]),
  createVariant({ themeKey: 'textVariants' }) as unknown as StyleFunction,
];
