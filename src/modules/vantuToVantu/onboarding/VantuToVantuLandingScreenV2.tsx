import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserEnabledAndOnboardingIncompleteForVantuToVantuExternalSend } from '@/domain/bankingUser/bankingFeatureSelectors';
import { SyncContactsButtons } from '../contacts/SyncContactsButtons';
import { GetStartedButton, LandingDisclaimer, useLanding } from './landingParts';
import { FirstUseImage } from './PeopleIllustration';
import './strings';

const TEST_ID = 'vantu-to-vantu-landing-v2';

/** Introduces paying people and asks for the contacts, all on one page. */
export function VantuToVantuLandingScreenV2() {
  const { isAvailable, asksForContacts, promo, finish } = useLanding('VantuToVantuLandingScreenV2');
  const isExternalSendOpen = useAppSelector(
    selectUserEnabledAndOnboardingIncompleteForVantuToVantuExternalSend,
  );
  return (
    <ModularInterstitial
      product="Cash"
      HeaderIllustration={<FirstUseImage />}
      Header={
        <>
          {promo?.promoBannerText ? (
            <PointsPillBanner
              text={promo.promoBannerText}
              alignSelf="center"
              testID={`${TEST_ID}-promo`}
            />
          ) : null}
          <Headline
            size="large"
            title={templateTs1('vantuToVantuLandingHeader')}
            subtitle={templateTs1('vantuToVantuLandingSubheader')}
            testID={`${TEST_ID}-headline`}
          />
        </>
      }
      Disclaimer={
        <LandingDisclaimer
          more={asksForContacts ? templateTs1('syncContactsDisclaimer') : undefined}
          promoDisclaimer={promo?.disclaimer}
          testID={TEST_ID}
        />
      }
      Footer={
        asksForContacts ? (
          <SyncContactsButtons
            completeExternalSendOnboarding={isExternalSendOpen}
            onDone={finish}
            skipLabel={templateTs1('vantuToVantuLandingWithoutContactsButton')}
            testID={TEST_ID}
          />
        ) : (
          <GetStartedButton isAvailable={isAvailable} onPress={finish} testID={TEST_ID} />
        )
      }
      testID={TEST_ID}
    />
  );
}

const PointsPillBanner = ({ text, testID, ...box }: BoxProps & { text: string }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    justifyContent="flex-start"
    gap="xs"
    paddingVertical="xs"
    paddingHorizontal="s"
    marginHorizontal="m"
    borderRadius={20}
    backgroundColor="productPointsPrimary"
    {...box}
    testID={`${testID}-container`}
  >
    <CircleWell size="m" color="greenXDark" testID={`${testID}-circle-well`}>
      <VANTUIcon
        name="CashControlPointsFire"
        size="m"
        color="productPointsPrimary"
        testID={`${testID}-icon`}
      />
    </CircleWell>
    <Text
      variant="title-xs-bold"
      color="greenXDark"
      style={{ flexShrink: 1 }}
      testID={`${testID}-text`}
    >
      {text}
    </Text>
  </Box>
);
