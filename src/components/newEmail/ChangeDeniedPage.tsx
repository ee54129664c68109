import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  product: ProductName;
  onClose: () => void;
  analytics: AnalyticsPair;
  testID: string;
  buttonTestID: string;
}

/** Tells a customer that their details can't be changed. */
export const ChangeDeniedPage = (props: Props) => (
  <Confirmation
    icon="AccountSupport"
    product={props.product}
    title={templateTs1('profileChangeDeniedHeaderText')}
    subtitle={templateTs1('profileChangeDeniedSubtext')}
    footer={
      <Button
        color={getProductButtonColor(props.product)}
        analytics={props.analytics}
        onPress={props.onClose}
        testID={props.buttonTestID}
      >
        {templateTs1('close')}
      </Button>
    }
    testID={`${props.testID}-screen`}
  />
);
