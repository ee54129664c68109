import { useNavigation } from '@react-navigation/native';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { CashControlPointsBanner } from '@/components/CashControlPointsBanner';
import { templateTs1 } from '@/core/strings/templateTs1';
import { GetStartedButton, LandingDisclaimer, useLanding } from './landingParts';
import { PeopleIllustration } from './PeopleIllustration';
import './strings';

const TEST_ID = 'vantu-to-vantu-landing';

const BULLETS: [textKey: string, icon: IconName][] = [
  ['vantuToVantuLandingBulletFast', 'GenericThunderBolt'],
  ['vantuToVantuLandingBulletFind', 'GenericQrCode'],
  ['vantuToVantuLandingBulletFree', 'GenericNoFees'],
];

/** Introduces paying people; the contacts have a step of their own. */
export function VantuToVantuLandingScreen() {
  const navigation = useNavigation();
  const { isAvailable, asksForContacts, promo, finish } = useLanding('VantuToVantuLandingScreen');
  const askForContacts = () =>
    navigation.navigate('MoveMoney', { screen: 'VantuToVantuOnboardingSyncContacts' });
  return (
    <ModularInterstitial
      product="Cash"
      HeaderIllustration={<PeopleIllustration />}
      Header={
        <Headline
          size="large"
          title={templateTs1('vantuToVantuLandingHeader')}
          subtitle={templateTs1('vantuToVantuLandingSubheader')}
          testID={`${TEST_ID}-headline`}
        />
      }
      Body={
        <>
          {promo?.promoBannerText ? (
            <CashControlPointsBanner text={promo.promoBannerText} testID={`${TEST_ID}-promo`} />
          ) : null}
          <BulletPlatter
            items={BULLETS.map(([textKey, name], index) => ({
              id: textKey,
              title: templateTs1(textKey),
              icon: { name, size: 'xl' },
              testID: `${TEST_ID}-bullet-${index + 1}`,
            }))}
          />
        </>
      }
      Disclaimer={<LandingDisclaimer promoDisclaimer={promo?.disclaimer} testID={TEST_ID} />}
      Footer={
        <GetStartedButton
          isAvailable={isAvailable}
          onPress={asksForContacts ? askForContacts : finish}
          testID={TEST_ID}
        />
      }
      testID={TEST_ID}
    />
  );
}
