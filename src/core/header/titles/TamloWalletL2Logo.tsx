/*
 * Builds a title from two table strings, the second put in lower case before it is shown.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { ProductTitle } from './ProductTitle';
import '../headerStrings';

export const TamloWalletL2Logo = () => (
  <ProductTitle
    text={templateTs1('tamloDual2')}
    textSuffix={templateTs1('wallet').toLowerCase()}
    testID="tamlo-wallet-l2-title"
  />
);
