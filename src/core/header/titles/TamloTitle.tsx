/*
 * Shows the name in two halves under one spoken label; each caller brings its own test id.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { ProductTitle } from './ProductTitle';
import '../headerStrings';

export const TamloTitle = ({ testID }: { testID: string }) => (
  <ProductTitle
    text={templateTs1('tamloDual1')}
    textSuffix={templateTs1('tamloDual2')}
    accessibilityLabel={templateTs1('tamlo')}
    testID={testID}
  />
);
