import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletRoutes } from '../routes';
import { WalletOffersInfoDisclaimer } from './WalletOffersInfoDisclaimer';
import { type OffersInfoStep, WalletOffersInfoStepCard } from './WalletOffersInfoStepCard';
import './strings';

type Props = NativeStackScreenProps<WalletRoutes, 'WalletOffersInfoInterstitial'>;

const TEST_ID = 'wallet-offers-info-interstitial';

/** Tells step by step how the wallet earns points. */
export const WalletOffersInfoInterstitialScreen = ({ navigation }: Props) => (
  <ModularInterstitial
    product="Points"
    Header={
      <Headline size="medium" title={templateTs1('walletOffersInfoTitle')} testID={TEST_ID} />
    }
    Body={
      <Box gap="xl" marginHorizontal="xxl" marginVertical="l">
        {getSteps().map((step) => (
          <WalletOffersInfoStepCard key={step.icon} {...step} />
        ))}
      </Box>
    }
    Disclaimer={
      <WalletOffersInfoDisclaimer
        disclaimerParts={[
          templateTs1('walletOffersInfoDisclaimer'),
          {
            text: templateTs1('walletOffersInfoTermsLink'),
            url: config.TAMLO_POINTS_TERMS_AND_CONDITIONS,
            testID: `${TEST_ID}-terms`,
          },
        ]}
      />
    }
    Footer={
      <ButtonsContainer>
        <PrimaryButton
          onPress={navigation.goBack}
          analytics={['WalletOffersInfoButton']}
          testID={TEST_ID}
        >
          {templateTs1('walletOffersInfoButton')}
        </PrimaryButton>
      </ButtonsContainer>
    }
    testID={`${TEST_ID}-screen`}
  />
);

const getSteps = (): OffersInfoStep[] => [
  {
    icon: 'GenericScanQr',
    title: templateTs1('walletOffersInfoPayTitle'),
    subTitle: templateTs1('walletOffersInfoPaySubtitle'),
  },
  {
    icon: 'CashControlPointsFire',
    title: templateTs1('walletOffersInfoEarnTitle'),
    subTitle: templateTs1('walletOffersInfoEarnSubtitle'),
  },
  {
    icon: 'GenericMoneyStack',
    title: templateTs1('walletOffersInfoRedeemTitle'),
    subTitle: templateTs1('walletOffersInfoRedeemSubtitle'),
  },
];
