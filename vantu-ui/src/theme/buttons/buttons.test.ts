/*
 * Checks the finished BUTTONS theme by its public keys, so that the product pattern, the
 * deviations from it and the merge into one record are tested together. Two tables hold rows of
 * theme key, space-separated states and expected colour, and one parameterised test walks them
 * both. Two further tests compare whole states, for the secondary border and the hidden loading
 * label, and look up the colour that loader dots take.
 */
import type { BoxLook, ButtonState, TextLook } from './buttonLooks';
import { BUTTONS } from './buttons';

/** Where a family's colours leave the pattern that all follow. */
const DEVIATIONS = [
  ['buttonTextPrimaryProductCreditCard', 'default', 'productCreditCardExtraDark'],
  ['buttonTextPrimaryProductCreditCardDark', 'default hover pressed', 'productCreditCardLight'],
  ['buttonTextSecondaryProductCreditCard', 'default hover pressed', 'productCreditCardExtraLight'],
  ['buttonTextTertiaryProductCreditCard', 'pressed', 'productCreditCardExtraDark'],
  ['buttonTextPrimaryProductCreditScoreDark', 'default hover pressed', 'productCreditScoreLight'],
  [
    'buttonTextSecondaryProductCreditScore',
    'default hover pressed',
    'productCreditScoreExtraLight',
  ],
  ['buttonTextPrimaryProductCryptoDark', 'default hover pressed', 'productCryptoLight'],
  ['buttonTextSecondaryProductCrypto', 'default hover pressed', 'productCryptoExtraLight'],
  ['buttonTextSecondaryProductCrypto', 'disabled', 'gray300'],
  ['buttonTextTertiaryProductCrypto', 'disabled', 'gray300'],
  ['buttonTextTertiaryProductCrypto', 'hover', 'productCryptoExtraLight'],
  ['buttonTextTertiaryProductCrypto', 'pressed', 'productCryptoExtraDark'],
  ['buttonTextBannerProductCrypto', 'disabled', 'gray300'],
  ['buttonTextPrimaryProductInvestDark', 'default hover pressed', 'productInvestLight'],
  ['buttonTextSecondaryProductInvest', 'default hover pressed', 'productInvestExtraLight'],
  ['buttonTextSecondaryProductInvest', 'disabled', 'gray300'],
  ['buttonTextTertiaryProductInvest', 'disabled', 'gray300'],
  ['buttonTextTertiaryProductInvest', 'pressed', 'productInvestExtraDark'],
  ['buttonTextBannerProductInvest', 'disabled', 'gray300'],
  ['buttonTextPrimaryProductLoansDark', 'default hover pressed', 'productLoansLight'],
  ['buttonTextSecondaryProductLoans', 'default hover pressed', 'productLoansExtraLight'],
  ['buttonBoxPrimaryProductCrewlineDark', 'default loading', 'productCrewlinePrimary'],
  ['buttonBoxPrimaryProductCrewlineDark', 'disabled', 'gray400'],
  ['buttonBoxPrimaryProductCrewlineDark', 'hover', 'productCrewlineExtraLight'],
  ['buttonBoxPrimaryProductCrewlineDark', 'pressed', 'productCrewlineDark'],
  ['buttonBoxPrimaryProductCrewlineLight', 'default loading', 'productCrewlinePrimary'],
  ['buttonBoxPrimaryProductCrewlineLight', 'disabled', 'gray400'],
  ['buttonBoxPrimaryProductCrewlineLight', 'hover', 'productCrewlineExtraLight'],
  ['buttonBoxPrimaryProductCrewlineLight', 'pressed', 'productCrewlineDark'],
  ['buttonTextPrimaryProductCrewline', 'default hover pressed', 'contentPrimary'],
  ['buttonTextPrimaryProductCrewlineDark', 'default hover pressed', 'contentPrimaryDark'],
  ['buttonTextPrimaryProductCrewlineDark', 'disabled', 'contentTertiary'],
  ['buttonTextPrimaryProductCrewlineLight', 'default hover pressed', 'contentPrimaryDark'],
  ['buttonTextPrimaryProductCrewlineLight', 'disabled', 'contentTertiary'],
  ['buttonTextSecondaryProductCrewline', 'default hover pressed', 'productCrewlinePrimary'],
  ['buttonTextBannerProductCrewline', 'default hover pressed', 'contentPrimaryDark'],
  ['buttonTextBannerProductCrewline', 'disabled', 'contentDisabled'],
  ['buttonBoxPrimaryProductPointsDark', 'hover', 'productPointsDark'],
  ['buttonTextPrimaryProductPointsDark', 'default hover pressed', 'productPointsLight'],
  ['buttonTextSecondaryProductPoints', 'default hover pressed', 'productPointsExtraLight'],
  ['buttonBoxPrimaryProductRoundUps', 'hover', 'productRoundUpsLight'],
  ['buttonBoxSecondaryProductRoundUps', 'default loading', 'productRoundUpsDark'],
  ['buttonBoxSecondaryProductRoundUps', 'pressed', 'productRoundUpsDark'],
  ['buttonBoxBannerProductRoundUps', 'default loading', 'productRoundUpsLight'],
  ['buttonBoxBannerProductRoundUps', 'hover', 'productRoundUpsPrimary'],
  ['buttonBoxBannerProductRoundUps', 'pressed', 'productRoundUpsDark'],
  ['buttonTextPrimaryProductRoundUpsDark', 'default hover pressed', 'productRoundUpsLight'],
  ['buttonTextSecondaryProductRoundUps', 'default hover pressed', 'productRoundUpsPrimary'],
  ['buttonTextBannerProductRoundUps', 'default hover pressed', 'productRoundUpsDark'],
  ['buttonTextPrimaryProductWirelessDark', 'default hover pressed', 'productWirelessLight'],
  ['buttonTextSecondaryProductWireless', 'default hover pressed', 'productWirelessExtraLight'],
  ['buttonTextPrimaryProductCustomDark', 'default hover pressed', 'productCustomLight'],
  ['buttonTextSecondaryProductCustom', 'default hover pressed', 'productCustomPrimary'],
  ['buttonTextBannerProductCustom', 'default hover pressed', 'productCustomPrimary'],
] as const;

/**
 * Samples of the shared pattern, mostly from Savings, which has no deviations. The CreditCard row
 * covers a partly changed look: only its default label colour is overridden, so hover and pressed
 * must still be contentPrimaryDark. Because the rows are literal types, a key that BUTTONS lacks
 * fails to compile.
 */
const PATTERN = [
  ['buttonBoxPrimaryProductSavings', 'default loading', 'productSavingsPrimary'],
  ['buttonBoxPrimaryProductSavings', 'disabled', 'gray400'],
  ['buttonBoxPrimaryProductSavings', 'hover', 'productSavingsExtraLight'],
  ['buttonBoxSecondaryProductSavings', 'pressed', 'productSavings2ExtraDark'],
  ['buttonBoxBannerProductSavings', 'hover', 'productSavingsDark'],
  ['buttonBoxPrimaryProductSavingsDark', 'default disabled loading', 'productSavingsDark'],
  ['buttonBoxPrimaryProductSavingsLight', 'pressed', 'productSavingsPrimary'],
  ['buttonTextPrimaryProductSavings', 'default hover pressed', 'contentPrimaryDark'],
  ['buttonTextPrimaryProductCreditCard', 'hover pressed', 'contentPrimaryDark'],
  ['buttonTextTertiaryProductSavings', 'disabled', 'contentDisabled'],
  ['buttonTextPrimaryProductSavingsLight', 'disabled', 'gray350'],
  ['buttonBoxPrimaryProductCreditBuilder', 'default', 'productCreditBuilderPrimary'],
] as const;

// Each row runs as a test of its own, and the three %s in its name are filled with the key, the
// states and the colour.
test.each([...PATTERN, ...DEVIATIONS])('%s when %s is %s', (key, states, color) => {
  // The annotation widens the look to a union, so that box and label rows can go through the same
  // lines.
  const look: BoxLook | TextLook = BUTTONS[key];
  // A row such as 'default loading' splits into two states, and both must hold the colour.
  for (const state of states.split(' ')) {
    // The colour may sit under backgroundColor, borderColor or color, so any value of the state
    // may match.
    expect(Object.values(look[state as ButtonState])).toContain(color);
  }
});

test('a secondary box keeps a thin border that greys with it', () => {
  // RoundUps overrides the default, loading and pressed states of this box, which makes it a good
  // sample: the border and the disabled state must come through those overrides untouched.
  const box = BUTTONS.buttonBoxSecondaryProductRoundUps;
  // The width is written out as 1 instead of read from BUTTON_BORDER_WIDTH, so changing the
  // constant fails here.
  expect(box.defaults).toEqual({ borderWidth: 1, borderColor: 'productRoundUpsPrimaryAlpha' });
  // Disabled needs a border colour of its own, or the one in defaults would still show around the
  // grey box.
  expect(box.disabled).toEqual({ backgroundColor: 'gray400', borderColor: 'gray400' });
});

test('a loading label keeps its place unseen, and its dots have a colour in every variant', () => {
  // Comparing the whole state also shows that it holds no colour, although Crewline overrides the
  // other four states of this label.
  expect(BUTTONS.buttonTextBannerProductCrewline.loading).toEqual({ opacity: 0 });
  const { primary, banner, tertiary } = BUTTONS.buttonContent;
  // The loading look has an opacity and no colour, so the dots fall back to the label's default
  // colour.
  expect(primary.loading.productCreditBuilder.color).toBe('contentPrimaryDark');
  // The same fallback in a variant that has labels but no boxes: the resting colour of a tertiary
  // product label is the product's Primary.
  expect(tertiary.loading.productLoans.color).toBe('productLoansPrimary');
  // Black has no banner look at all, so the last fallback, contentPrimary, is reached.
  expect(banner.loading.black.color).toBe('contentPrimary');
});
