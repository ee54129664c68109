import { Box } from 'vantu-ui/atoms/Box';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { Layout } from 'vantu-ui/templates/Layout';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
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
    <Layout headerHeight={useInterstitialReducedHeight()} testID={testID}>
      <Box
        flex={1}
        alignItems="center"
        justifyContent="center"
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={templateTs1('cardSwitcherLoading')}
      >
        <LoaderDots size={20} variant={dotsColor} testID={`${testID}-loader`} />
      </Box>
    </Layout>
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
