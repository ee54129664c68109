import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useInterstitialReducedHeight } from '@/core/layout/useInterstitialReducedHeight';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  product: ProductName;
  onClose: () => void;
  analytics: AnalyticsPair;
  testID: string;
  iconTestID: string;
  buttonTestID: string;
}

const PICTURE_HEIGHT = 240;

/** Tells a customer that their details can't be changed. */
export function ChangeDeniedPage({ product, testID, iconTestID, ...button }: Props) {
  return (
    <ModularInterstitial
      product={product}
      headerHeight={useInterstitialReducedHeight()}
      withTopEdge
      HeaderIllustration={
        <LargeIcon name="AccountSupport" containerHeight={PICTURE_HEIGHT} testID={iconTestID} />
      }
      Header={
        <Headline
          size="small"
          title={templateTs1('profileChangeDeniedHeaderText')}
          subtitle={templateTs1('profileChangeDeniedSubtext')}
          testID={`${testID}-header`}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            color={getProductButtonColor(product)}
            analytics={button.analytics}
            onPress={button.onClose}
            testID={button.buttonTestID}
          >
            {templateTs1('close')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={`${testID}-screen`}
    />
  );
}
