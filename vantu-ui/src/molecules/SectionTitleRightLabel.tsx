import { Text } from '../atoms/Text';
import { getProductColor } from '../theme/getProductColor';
import type { ProductName } from '../theme/productNames';

interface SectionTitleRightLabelProps {
  label: string;
  product?: ProductName;
  skeleton?: boolean;
  testID?: string;
}

export const SectionTitleRightLabel = (props: SectionTitleRightLabelProps) => (
  <Text
    variant="title-xs-medium"
    color={getProductColor({ product: props.product ?? 'Brand', variant: 'Primary' }).themeColorKey}
    skeleton={props.skeleton}
    skeletonOptions={{ width: 50 }}
    testID={`${props.testID}-right-label`}
  >
    {props.label}
  </Text>
);
