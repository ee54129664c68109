/*
 * Builds the title from two strings, lowering the capitalized cash text to suit it.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { ProductTitle } from './ProductTitle';
import '../headerStrings';

export const VantuCashTitle = () => (
  <ProductTitle
    text={templateTs1('vantu')}
    textSuffix={templateTs1('cashCapitalized').toLowerCase()}
    testID="vantu-cash-title"
  />
);
