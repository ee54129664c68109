/*
 * Shows the product's name in two halves, with one label that screen readers can say as a whole.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { ProductTitle } from './ProductTitle';
import '../headerStrings';

export const CreditBuilderTitle = () => (
  <ProductTitle
    text={templateTs1('creditBuilderDual1')}
    textSuffix={templateTs1('creditBuilderDual2')}
    accessibilityLabel={templateTs1('creditBuilder')}
    testID="credit-builder-title"
  />
);
