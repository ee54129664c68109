import { createRestyleComponent, createVariant } from '@shopify/restyle';
import type { ComponentType } from 'react';
import type { Theme } from '../../theme/vantuThemeConfig';
import FakeCurrencyInput, { type FakeCurrencyInputProps } from './FakeCurrencyInput';

export type CurrencyVariant = Exclude<keyof Theme['currencyInputVariants'], 'defaults'>;

/** Takes the look of its amount from the theme. */
export const FakeCurrencyInputRestyle = createRestyleComponent(
  [createVariant({ themeKey: 'currencyInputVariants' })] as never,
  FakeCurrencyInput,
) as unknown as ComponentType<FakeCurrencyInputProps & { variant?: CurrencyVariant }>;
