import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Text } from 'vantu-ui/atoms/Text';
import {
  ButtonsContainer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { CashControlPointsBanner } from '@/components/CashControlPointsBanner';
import { CampaignDisclaimer } from '@/components/points/CampaignDisclaimer';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardSwitcherRoutes } from './routes';
import { useConfigByEntryPoint } from './useConfigByEntryPoint';
import { usePaymentSwitchPromoTag } from './usePaymentSwitchPromoTag';
import './strings';

type Props = NativeStackScreenProps<CardSwitcherRoutes, 'CardSwitcherInterstitial'>;

const TEST_ID = 'card-switcher-interstitial';

/** Offers to have merchants charge the customer's card from now on. */
export function CardSwitcherInterstitial({ route }: Props) {
  const { entryPoint, isCardActivationFlow = false } = route.params ?? {};
  const config = useConfigByEntryPoint(entryPoint, isCardActivationFlow);
  const { promoBannerText, promoDisclaimer } = usePaymentSwitchPromoTag({ entryPoint });
  return (
    <ModularInterstitial
      product={config.product}
      HeaderIllustration={config.illustration}
      Header={<Headline size="large" title={config.title} testID={`${TEST_ID}-header`} />}
      Body={
        <>
          {promoBannerText ? (
            <CashControlPointsBanner text={promoBannerText} testID={`${TEST_ID}-promo-banner`} />
          ) : null}
          <Text
            variant="title-m-regular"
            color="contentPrimary"
            textAlign="center"
            marginHorizontal="xxl"
            marginTop={promoBannerText ? 'm' : undefined}
            marginBottom="m"
            testID={`${TEST_ID}-subheader`}
          >
            {config.description}
          </Text>
        </>
      }
      Disclaimer={
        <CampaignDisclaimer
          disclaimer={promoDisclaimer}
          event="CashControlFooterDisclaimerLink"
          marginHorizontal="xxl"
          textAlign="center"
          testID={`${TEST_ID}-bonus-disclaimer`}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            analytics={['CardSwitcherInterstitialGetStarted']}
            onPress={config.goOn}
            testID={TEST_ID}
          >
            {config.buttonText}
          </PrimaryButton>
          <TertiaryButton
            analytics={['CardSwitcherInterstitialLearnMore']}
            onPress={config.remindLater}
            testID={TEST_ID}
          >
            {templateTs1('remindMeLater')}
          </TertiaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}
