import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { ConnectingPage } from '@/components/ConnectingPage';
import { Alert } from '@/core/dialogs/Alert';
import { useInterstitialReducedHeight } from '@/core/layout/useInterstitialReducedHeight';
import { templateTs1 } from '@/core/strings/templateTs1';

interface Props {
  product: ProductName;
  dotsColor: ColorKey;
  failure: { isVisible: boolean; header: string; subheader: string };
  onRetry: () => void;
  onLeave: () => void;
  testID: string;
}

/** Waits behind the screens of the firm that moves cards to merchants. */
export const KnotScreen = ({ product, dotsColor, failure, onRetry, onLeave, testID }: Props) => (
  <>
    <ConnectingPage
      label={templateTs1('cardSwitcherLoading')}
      color={dotsColor}
      headerHeight={useInterstitialReducedHeight()}
      testID={testID}
    />
    <Alert
      isVisible={failure.isVisible}
      product={product}
      headerText={failure.header}
      subheaderText={failure.subheader}
      buttonText={templateTs1('retry')}
      onPress={onRetry}
      secondButtonText={templateTs1('cancel')}
      onSecondButtonPress={onLeave}
      onCloseButton={onLeave}
    />
  </>
);
