import { VantuLogo } from 'vantu-ui/atoms/logos';
import { Text } from 'vantu-ui/atoms/Text';
import { ProductDualText, type ProductDualTextProps } from 'vantu-ui/molecules/ProductDualText';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type Tagged = Pick<VantuLogoBaseProps, 'testID'>;
type Sized = Pick<VantuLogoBaseProps, 'size' | 'testID'>;
type Prefixed = Omit<VantuLogoBaseProps, 'suffix'>;

/** What stands as the title of each product's headers. */
export const ProductLogos = {
  Vantu: ({ testID }: Tagged) => <VantuLogo height={27} color="white" testID={testID} />,
  Tamlo: (props: Prefixed) => <VantuLogoBase {...props} suffix={templateTs1('tamloDual2')} />,
  VantuCash: ({ testID, suffix }: Omit<VantuLogoBaseProps, 'size' | 'prefix'>) => (
    <VantuLogoBase
      prefix={templateTs1('cashCapitalized')}
      suffix={suffix}
      size="xs"
      testID={testID}
    />
  ),
  VantuLoans: ({ testID }: Tagged) => (
    <Text variant="title-xs-regular-corvel" testID={testID}>
      {templateTs1('loans')}
    </Text>
  ),
  VantuCreditBuilder: (props: Prefixed) => (
    <VantuLogoBase {...props} suffix={templateTs1('creditBuilder').toLowerCase()} />
  ),
  VantuCreditCard: (props: Prefixed) => (
    <VantuLogoBase {...props} suffix={templateTs1('creditCardScreenTitle')} />
  ),
  VantuCreditScore: ({ size = 'l', testID }: Sized) => (
    <ProductDualText
      text={templateTs1('creditScoreDualPrefix')}
      textSuffix={templateTs1('creditScoreDualSuffix')}
      size={size}
      accessibilityLabel={templateTs1('creditScoreTileAccessibilityLabel')}
      accessibilityRole="header"
      testID={testID}
    />
  ),
};

interface VantuLogoBaseProps extends Pick<ProductDualTextProps, 'accessibilityRole' | 'size'> {
  prefix?: string;
  suffix?: string;
  testID?: string;
}

/** The name of a product behind the name of the brand. */
export const VantuLogoBase = ({ size = 'm', prefix, suffix, ...rest }: VantuLogoBaseProps) => (
  <ProductDualText
    text={prefix ?? templateTs1('vantu')}
    textSuffix={suffix}
    size={size}
    {...rest}
  />
);
