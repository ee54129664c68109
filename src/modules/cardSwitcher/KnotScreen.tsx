import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { ConnectingPage } from '@/components/ConnectingPage';
import { Alert } from '@/core/dialogs/Alert';
import { useInterstitialReducedHeight } from '@/core/layout/useInterstitialReducedHeight';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type CardSwitch, useSwitchPayments } from './useSwitchPayments';
import './strings';

interface Props extends CardSwitch {
  product: ProductName;
  dotsColor: ColorKey;
  failureHeader?: string;
  failureText?: string;
  testID: string;
}

/** Waits behind the screens of the firm that moves cards to merchants. */
export function KnotScreen({ product, dotsColor, testID, ...props }: Props) {
  const { hasFailed, retry, leave } = useSwitchPayments(props);
  return (
    <>
      <ConnectingPage
        label={templateTs1('cardSwitcherLoading')}
        color={dotsColor}
        headerHeight={useInterstitialReducedHeight()}
        testID={testID}
      />
      <Alert
        isVisible={hasFailed}
        product={product}
        headerText={props.failureHeader}
        subheaderText={props.failureText}
        buttonText={templateTs1('retry')}
        onPress={retry}
        secondButtonText={templateTs1('cancel')}
        onSecondButtonPress={leave}
        onCloseButton={leave}
      />
    </>
  );
}
