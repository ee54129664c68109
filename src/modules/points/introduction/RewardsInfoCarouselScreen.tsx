/*
 * Gathers what is known of the customer, hands it with a set of handlers to getRewardsInfoSlides,
 * and shows the returned slides in a carousel. Which slides appear, and in what order, is decided
 * there and not here. The handlers come from useSlideActions and may be undefined, in which case
 * the slide has no button. Below the carousel stand a disclaimer, with the program terms as a
 * link, and a button that goes back.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { FasterImage } from 'vantu-ui/atoms/FasterImage';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { usePictureFailure } from 'vantu-ui/hooks/usePictureFailure';
import type { IconName } from 'vantu-ui/icons/icons';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Carousel } from 'vantu-ui/organisms/interstitial/Carousel';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import {
  selectIsBankingActiveUser,
  selectIsCreditCardUser,
  selectIsWalletUser,
} from '@/core/enrollments/enrollmentSelectors';
import { splitTextWithMarkers } from '@/core/format/text';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { config } from '@/core/settings/config';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useFirmOffer } from '@/domain/creditCard/application/useFirmOffer';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import { selectPointsLedgerSummary } from '@/domain/points/pointsApi';
import type { PointsNavigation } from '../routes';
import { getRewardsInfoSlides, type SlideActions } from './rewardsInfoSlides';
import './strings';

const TEST_ID = 'rewards-info-carousel-screen';
/**
 * Shared by the picture and the icon that replaces it, so the title below stays where it is when a
 * picture fails.
 */
const PICTURE_HEIGHT = 300;

/** How this customer earns rewards, and how they could earn more. */
export function RewardsInfoCarouselScreen({ navigation }: { navigation: PointsNavigation }) {
  // Both values describe the credit card and go into the choice of the card slide.
  const { cardType, isGrovanePlus } = useCreditCardAccount();
  // Hooks are called right inside these arguments, so the call has to stay unconditional and ahead
  // of any early return. Only a firm offer of the type CASH_REWARDS counts as preapproval; another
  // type, or no offer, gives false.
  const slides = getRewardsInfoSlides(
    {
      hasCreditCard: useAppSelector(selectIsCreditCardUser),
      isGrovanePlus,
      cardType,
      isPreapproved: useFirmOffer().offer?.offer_type === 'CASH_REWARDS',
      hasChecking: useAppSelector(selectIsBankingActiveUser),
      hasWallet: useAppSelector(selectIsWalletUser),
    },
    useSlideActions(navigation),
  );
  return (
    <ModularInterstitial
      product="Points"
      Body={
        <Carousel
          itemsData={slides}
          marginHorizontal="none"
          includePagination
          getPaginationItemAccessibilityLabel={(index) => slides[index]?.title ?? ''}
          renderItem={({ item }) => <Slide slide={item} />}
          testID={TEST_ID}
        />
      }
      Disclaimer={
        <>
          <Divider />
          <Disclaimer marginTop="m" testID={TEST_ID}>
            {getDisclaimerRuns().map(({ text, isMarker }) =>
              isMarker ? (
                <InlineLink
                  key={text}
                  product="Points"
                  onPress={() => void openUrlInBrowser(config.TAMLO_POINTS_TERMS_AND_CONDITIONS)}
                  testID={`${TEST_ID}-terms`}
                >
                  {text}
                </InlineLink>
              ) : (
                text
              ),
            )}
          </Disclaimer>
        </>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton onPress={navigation.goBack} testID={TEST_ID}>
            {templateTs1('gotIt')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}

/**
 * Cuts the disclaimer into runs so that the name of the terms can be a link amid plain text. For a
 * text such as "See the Terms for more" and the marker "Terms", only the middle run would be
 * marked. The words of the marker have to occur in the disclaimer, or there is nothing to link.
 */
const getDisclaimerRuns = () =>
  splitTextWithMarkers({
    text: templateTs1('rewardsInfoCarouselDisclaimer'),
    markers: [templateTs1('rewardsProgramTerms')],
  });

/**
 * Builds the handlers for the slides' buttons. It calls a hook for each target whether or not a
 * slide will use it, as hooks must run in the same order on every render.
 */
function useSlideActions(navigation: PointsNavigation): SlideActions {
  // Read from the store, so this line starts no request; the summary is passed on to the offer as
  // it is.
  const pointsSummary = useAppSelector(selectPointsLedgerSummary);
  const offerChecking = useCheckingOffer({
    trigger: 'POINTS_INFO_CAROUSEL',
    payload: { pointsData: { canUserViewPoints: true, pointsSummary } },
  });
  // offerChecking is wrapped only when there is an offer. An unconditional wrapper would always be
  // truthy, and the add-cash slide would show a button with no offer behind it.
  return {
    openGrovanePlus: useOpenRoute('CreditCardGRVPlusInterstitial'),
    openCardOffer: useOpenRoute('CreditCardInAppOnboarding', {
      screen: 'CreditCardInAppOnboardingFOOCScreen',
      params: { goBack: true },
    }),
    openOffers: useOpenRoute('Rewards', {
      screen: 'RewardsOffersScreen',
      params: { navigateHomeOnBack: true },
    }),
    offerChecking:
      offerChecking &&
      (() => {
        // Comes first, so that the offer opens from the first screen of the stack and not on top
        // of this carousel. Popping afterwards could close what the offer has just opened.
        navigation.popToTop();
        void offerChecking();
      }),
  };
}

interface PictureProps {
  /**
   * Turned into a full address by getStaticResourceUrl.
   */
  name: string;
  icon: IconName;
  testID: string;
}

/** Comes from the web host; an icon stands in its place when it doesn't. */
function Picture({ name, icon, testID }: PictureProps) {
  // The hook is called in each Picture, so a failure on one slide leaves the pictures of the
  // others alone.
  const { hasFailed, fail } = usePictureFailure();
  if (hasFailed) return <LargeIcon name={icon} containerHeight={PICTURE_HEIGHT} testID={testID} />;
  return (
    <FasterImage
      source={{ url: getStaticResourceUrl(name) }}
      style={{ width: '100%', height: PICTURE_HEIGHT }}
      onError={fail}
      testID={testID}
    />
  );
}

/**
 * Takes its type from what getRewardsInfoSlides returns, so the item type can stay private to that
 * module.
 */
function Slide({ slide }: { slide: ReturnType<typeof getRewardsInfoSlides>[number] }) {
  // This key is a plain field of the slide and not React's key, which a component can't read. It
  // sets the test IDs apart, as in rewards-info-carousel-screen-asset-add-cash.
  const { key, title, subtitle, picture, icon, tappableText } = slide;
  return (
    <Box width="100%">
      <Picture name={picture} icon={icon} testID={`${TEST_ID}-asset-${key}`} />
      <CopyHeader
        title={title}
        subtitle={subtitle}
        titleVariant="title-xl-bold-corvel"
        subtitleVariant="title-m-regular"
        subtitleColor="contentPrimary"
        paddingHorizontal="m"
        alignCenter
        testID={`${TEST_ID}-carousel-header-${key}`}
      />
      {tappableText ? (
        <Button
          variant="tertiary"
          color="productPoints"
          onPress={tappableText.onPress}
          analytics={['RewardsInfoCarouselTappable']}
          testID={`${TEST_ID}-carousel-tappable-${key}`}
        >
          {tappableText.label}
        </Button>
      ) : null}
    </Box>
  );
}
