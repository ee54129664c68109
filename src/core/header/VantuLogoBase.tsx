import { ProductDualText, type ProductDualTextProps } from 'vantu-ui/molecules/ProductDualText';
import { templateTs1 } from '@/core/strings/templateTs1';
import './headerStrings';

export interface VantuLogoBaseProps {
  size?: ProductDualTextProps['size'];
  prefix?: string;
  suffix?: string;
  testID?: string;
}

/** The name of a product behind the name of the brand. */
export const VantuLogoBase = ({ size = 'm', prefix, suffix, testID }: VantuLogoBaseProps) => (
  <ProductDualText
    text={prefix ?? templateTs1('vantu')}
    textSuffix={suffix}
    size={size}
    testID={testID}
  />
);
