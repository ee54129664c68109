import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { InterstitialLottieView } from '@/components/InterstitialLottieView';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PointsNavigation } from '../routes';
import './strings';

const TEST_ID = 'how-to-redeem-points';

const STEPS: [textKey: string, icon: IconName][] = [
  ['howToRedeemPointsStep1', 'GenericRewardsBadge'],
  ['howToRedeemPointsStep2', 'GenericMoney'],
  ['howToRedeemPointsStep3', 'MoneyMovementBank'],
];

/** How points become money, for those who never redeemed any. */
export const HowToRedeemPointsInterstitial = ({ navigation }: { navigation: PointsNavigation }) => (
  <ModularInterstitial
    product="Points"
    HeaderIllustration={
      <InterstitialLottieView assetReference="how-to-redeem-points-interstitial" />
    }
    Header={
      <Headline
        size="large"
        title={templateTs1('howToRedeemPointsHeader')}
        subtitle={templateTs1('howToRedeemPointsSubheader')}
        testID={TEST_ID}
      />
    }
    Body={
      <BulletPlatter
        items={STEPS.map(([textKey, name]) => ({
          id: textKey,
          testID: textKey,
          title: templateTs1(textKey),
          icon: { name },
        }))}
        testID={`${TEST_ID}-steps`}
      />
    }
    Footer={
      <ButtonsContainer>
        <PrimaryButton
          onPress={() => navigation.replace('RedeemPointsTransferScreen', { isModal: true })}
          analytics={['HowToRedeemPointsButton']}
          testID={TEST_ID}
        >
          {templateTs1('redeemPoints')}
        </PrimaryButton>
      </ButtonsContainer>
    }
    testID={TEST_ID}
  />
);
