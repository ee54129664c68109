import { useNavigation } from '@react-navigation/native';
import { useWindowDimensions } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDDATermsAndConditions } from '@/domain/crossSell/checkingTerms';
import { type OfferPicture, PICTURES } from './pictures';
import { LinkedDisclaimer, TermsAndConditions } from './smallPrint';
import './strings';

const TEST_ID = 'dda-how-it-works';

interface Feature {
  picture: OfferPicture;
  title: string;
  text: string;
}

const getFeatures = (): Feature[] => [
  {
    picture: 'cashBack',
    title: templateTs1('howItWorksRewardsTitle'),
    text: templateTs1('howItWorksRewardsText'),
  },
  {
    picture: 'leafCard',
    title: templateTs1('howItWorksFeesTitle'),
    text: templateTs1('howItWorksFeesText'),
  },
  {
    picture: 'overdraft',
    title: templateTs1('howItWorksOverdraftTitle'),
    text: templateTs1('howItWorksOverdraftText'),
  },
  {
    picture: 'cashCoins',
    title: templateTs1('howItWorksCashTitle'),
    text: templateTs1('howItWorksCashText'),
  },
  {
    picture: 'autosave',
    title: templateTs1('howItWorksAutosaveTitle'),
    text: templateTs1('howItWorksAutosaveText'),
  },
  {
    picture: 'taxRefund',
    title: templateTs1('howItWorksTaxTitle'),
    text: templateTs1('howItWorksTaxText'),
  },
];

/** Tells more of the checking account, a page for each thing it does. */
export function DDAHowItWorksScreen() {
  const navigation = useNavigation();
  // The small print names the bank, which is chosen when the account is first told of.
  useGetDDATermsAndConditions();
  return (
    <ModularInterstitial
      product="Cash"
      Body={
        <Box flexGrow={1} justifyContent="center">
          <Features />
        </Box>
      }
      Disclaimer={
        <>
          <TermsAndConditions />
          <LinkedDisclaimer parts={[templateTs1('howItWorksDisclosure')]} />
        </>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton onPress={navigation.goBack} testID={TEST_ID}>
            {templateTs1('done')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={TEST_ID}
    />
  );
}

function Features() {
  const { width } = useWindowDimensions();
  const features = getFeatures();
  return (
    <Carousel
      data={features}
      renderItem={({ item }) => <FeaturePage {...item} />}
      itemWidth={width}
      focusable
      singleAdvance
      includePagination
      getPaginationItemAccessibilityLabel={(index) => features[index]?.title ?? ''}
      testID={`${TEST_ID}-carousel`}
    />
  );
}

const FeaturePage = ({ picture, title, text }: Feature) => (
  <Box alignItems="center" paddingHorizontal="xxl" gap="m">
    <ThemedImage source={PICTURES[picture]} width={180} height={180} aria-hidden />
    <Text variant="title-l-bold-corvel" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    <Text variant="title-m-regular" color="contentSecondary" textAlign="center">
      {text}
    </Text>
  </Box>
);
