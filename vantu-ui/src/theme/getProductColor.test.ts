import { COLORS } from './colors';
import { getProductColor } from './getProductColor';

test.each([
  ['Cash', 'Dark', 'productCashDark', 'productCashDark'],
  ['Cash', 'ExtraDark', 'productCashExtraDark', 'productCash'],
  ['Cash', undefined, 'productCashPrimary', 'productCash'],
  ['Cash', 'Border', 'productCashPrimary', 'productCash'],
  ['CreditBuilder', 'Dark', 'productCreditBuilderPrimary', 'productCreditBuilderDark'],
  ['CreditBuilder', 'ExtraDark', 'productCreditBuilderExtraDark', 'productCreditBuilder'],
] as const)('%s in %s takes %s and the button %s', (product, variant, color, button) => {
  expect(getProductColor({ product, variant })).toEqual({
    themeColorKey: color,
    value: COLORS.colors[color],
    variant,
    buttonColorKey: button,
    bulletinGradientKey: `product${product}Bulletin`,
  });
});
