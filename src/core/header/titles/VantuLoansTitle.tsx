/*
 * Builds the title from two strings, the loans text put in lower case.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { ProductTitle } from './ProductTitle';
import '../headerStrings';

export const VantuLoansTitle = () => (
  <ProductTitle
    text={templateTs1('vantu')}
    textSuffix={templateTs1('loans').toLowerCase()}
    testID="vantu-loans-title"
  />
);
