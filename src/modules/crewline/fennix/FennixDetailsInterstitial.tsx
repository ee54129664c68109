import { StackActions, useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const PICTURE = require('../../../../assets/images/fennix/payday.webp');

const POINTS: [textKey: string, icon: IconName][] = [
  ['fennixInterstitialPayday', 'GenericCalendar'],
  ['fennixInterstitialInstantDeposit', 'CashControlDepositCash'],
  ['fennixInterstitialNoTransferFee', 'GenericNoFees'],
];

/** What an advance on earned pay is, for those who never had one. */
export function FennixDetailsInterstitial() {
  const navigation = useNavigation();
  return (
    <ModularInterstitial
      product="Wallet"
      backgroundColor="backgroundPrimary"
      withFooterBorder={false}
      HeaderIllustration={
        <Box height={200} alignItems="center" justifyContent="center" aria-hidden>
          <ThemedImage source={PICTURE} width={180} height={180} />
        </Box>
      }
      Header={
        <Headline
          size="large"
          title={templateTs1('fennixInterstitialTitle')}
          subtitle={templateTs1('fennixInterstitialSubTitle')}
          testID="fennix-details-headline"
        />
      }
      Body={
        <BulletPlatter
          items={POINTS.map(([textKey, name]) => ({
            id: textKey,
            testID: textKey,
            title: templateTs1(textKey),
            icon: { name },
          }))}
          testID="fennix-details-points"
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={() => navigation.dispatch(StackActions.replace('FennixDepositAmount'))}
            analytics={['ActivateCreditInsights']}
            testID="fennix-details-button"
          >
            {templateTs1('fennixInterstitialAcceptButton')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID="fennix-details"
    />
  );
}
