import {
  type BaseTheme,
  backgroundColor,
  border,
  color,
  composeRestyleFunctions,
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
  useRestyle,
  visible,
} from '@shopify/restyle';
import { type ComponentType, createElement } from 'react';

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

/**
 * Lets components take these functions' props. They are composed once for all of them, since a slow phone
 * takes 10 ms to compose as many as a box has.
 */
export function createStyler(functions: readonly object[]) {
  const styles = composeRestyleFunctions(functions as never);
  return (Base: ComponentType<unknown>) =>
    function Styled(props: object) {
      return createElement(Base, useRestyle(styles as never, props));
    };
}
