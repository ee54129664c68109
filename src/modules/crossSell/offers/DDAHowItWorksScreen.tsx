import { useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { type Feature, FeatureCarousel } from '@/components/FeatureCarousel';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetDDATermsAndConditions } from '@/domain/crossSell/checkingTerms';
import { PICTURES } from './pictures';
import { LinkedDisclaimer, TermsAndConditions } from './smallPrint';
import './strings';

const TEST_ID = 'dda-how-it-works';

const getFeatures = (): Feature[] => [
  {
    picture: PICTURES.cashBack,
    title: templateTs1('howItWorksRewardsTitle'),
    text: templateTs1('howItWorksRewardsText'),
  },
  {
    picture: PICTURES.leafCard,
    title: templateTs1('howItWorksFeesTitle'),
    text: templateTs1('howItWorksFeesText'),
  },
  {
    picture: PICTURES.overdraft,
    title: templateTs1('howItWorksOverdraftTitle'),
    text: templateTs1('howItWorksOverdraftText'),
  },
  {
    picture: PICTURES.cashCoins,
    title: templateTs1('howItWorksCashTitle'),
    text: templateTs1('howItWorksCashText'),
  },
  {
    picture: PICTURES.autosave,
    title: templateTs1('howItWorksAutosaveTitle'),
    text: templateTs1('howItWorksAutosaveText'),
  },
  {
    picture: PICTURES.taxRefund,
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
          <FeatureCarousel features={getFeatures()} testID={`${TEST_ID}-carousel`} />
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
